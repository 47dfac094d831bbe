import { PendingInputsContext, useFinishOnSave } from 'app/_helpers/unsavedWork/pendingInputs';
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { errorFill } from 'lib/theme/readableOn';
import { use, useRef, useState } from 'react';
import { ErrorLine } from './ErrorLine';

const isEmpty = (value: unknown) =>
  typeof value === 'string'
    ? !value.trim()
    : value == null || (Array.isArray(value) && !value.length);

/**
 * Calls the saving of a form off while a required field is empty, and says so below the field. A
 * new form complains only when it is to be saved, and a field that was filled in as soon as it has
 * been emptied.
 */
export function MissingValue({ value }: { value: unknown }) {
  const message = useTranslate({ id: 'value_missing' });
  const isChecked = use(PendingInputsContext)?.checksRequired ?? false;
  const isMissing = isChecked && isEmpty(value);
  const [wasMissing, setWasMissing] = useState(isMissing);
  const [isShown, setIsShown] = useState(false);
  if (wasMissing !== isMissing) {
    setWasMissing(isMissing);
    setIsShown(isMissing);
  }

  const line = useRef<HTMLDivElement>(null);
  useFinishOnSave(() => {
    if (!isMissing) return true;
    setIsShown(true);
    return line.current?.parentElement ?? false;
  });
  return <div ref={line}>{isShown && <Message>{message}</Message>}</div>;
}

/** In the colour that the composer gives to the same complaint. */
const Message = styled(ErrorLine)`
  max-width: none;
  ${errorFill}
`;
