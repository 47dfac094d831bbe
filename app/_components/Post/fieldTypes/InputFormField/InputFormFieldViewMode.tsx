import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { CallTextComponents } from 'app/_components/Profile/CallTextComponents';
import { pageLanguage } from 'app/_helpers/localDate';
import { styled, T6 } from 'lib/styling';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';
import { isInDollars } from './currentRegexMap';
import { showTypedBrackets } from './showTypedBrackets';

/** Non-numeric text is returned unchanged. */
function asDollars(text: string): string {
  const amount = Number(text);
  if (!text.trim() || !Number.isFinite(amount)) return text;
  return amount.toLocaleString(pageLanguage(), { style: 'currency', currency: 'USD' });
}

/** A text field's label and value. Renders nothing if the value is empty. */
export function InputFormFieldViewMode({
  name,
  label,
  savedValue,
  options,
}: Pick<FieldProps, 'label' | 'savedValue' | 'options' | 'name'>) {
  const text = String(savedValue ?? '');
  if (!text) return null;
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      <Value as="div">
        {isInDollars({ options }) ? (
          asDollars(text)
        ) : (
          <MessageHTMLContent textContent={showTypedBrackets(text)} />
        )}
      </Value>
      <CallTextComponents name={name} value={text} />
    </>
  );
}

const Value = styled(T6)`
  padding: 0.25rem 0.5rem;
  overflow-wrap: anywhere;
`;
