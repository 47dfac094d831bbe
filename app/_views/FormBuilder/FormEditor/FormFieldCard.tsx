import { faChevronUp, faEllipsisH, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { fieldKinds } from 'app/_components/Post/fieldTypes/fieldKinds';
import type { SortableRefs } from 'app/_components/Sortable/Sortable';
import { fieldChoices } from 'app/_helpers/fieldChoices';
import { useSeen } from 'app/_helpers/hooks/useSeen';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled, T5, T7 } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { Button } from 'lib/ui';
import { memo, useState } from 'react';
import type { EditedField, FieldId } from '../FormBuilderContext/editedForm';
import type { LabelChange } from '../FormBuilderContext/formHooks';
import { FieldDetails } from './FieldDetails';
import { FormFieldRequired } from './FormFieldRequired';
import { FormFieldValues } from './FormFieldValues';

export interface FormFieldCardProps extends Pick<SortableRefs, 'handleRef'> {
  field: EditedField;
  onRemove?: (field: { fieldId: FieldId }) => void;
  /** For the title, whose label is an option of the form. */
  onFieldLabelChange?: (change: LabelChange) => void;
}

/** A client may prefill this field, so it has to stay. */
const PERMANENT_FIELD = 'body';

/** The settings of one field. Memoised, since every keystroke changes the list of fields. */
export const FormFieldCard = memo(function FormFieldCard({
  field,
  handleRef,
  onRemove,
  onFieldLabelChange,
}: FormFieldCardProps) {
  const { id, name, type, values } = field;
  const { translate } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const { ref, isSeen } = useSeen<HTMLDivElement>();
  const isTitle = type === FieldType.title;
  const hasChoices = fieldKinds[type]?.settings.includes('choices');
  return (
    <Card ref={ref} isTitle={isTitle}>
      <Header ref={handleRef} role="group" aria-label={name} isDraggable={!isTitle}>
        <Name>
          {name} <T7 as="span">({type})</T7>
        </Name>
        {!isTitle && name !== PERMANENT_FIELD && (
          <Button
            tertiary
            center
            width="2.5rem"
            rightIcon={faTrashCan}
            title={translate('remove_field', { name })}
            onClick={() => onRemove?.({ fieldId: id })}
          />
        )}
        <Button
          tertiary
          center
          width="2.5rem"
          rightIcon={isOpen ? faChevronUp : faEllipsisH}
          title={translate('settings_of_field', { name })}
          aria-expanded={isOpen}
          onClick={() => setIsOpen(!isOpen)}
        />
      </Header>
      {isSeen ? (
        <>
          {hasChoices && <FormFieldValues field={field} />}
          <FormFieldRequired field={field} />
        </>
      ) : (
        hasChoices && (
          <ChoicesOutline>
            {fieldChoices(values)
              .map(({ label }) => label)
              .join(', ')}
          </ChoicesOutline>
        )
      )}
      {isOpen && <FieldDetails field={field} onFieldLabelChange={onFieldLabelChange} />}
    </Card>
  );
});

/** Has room for its settings before they are mounted, or it would push what is being pressed away. */
const Card = styled('div', { shouldForwardProp: (name) => name !== 'isTitle' })<{
  isTitle: boolean;
}>`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  align-content: start;
  gap: 0.5rem;
  box-sizing: border-box;
  min-height: ${({ isTitle }) => (isTitle ? 0 : '7rem')};
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${(props) => (props.isTitle ? neutral(200)(props) : white(props))};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const Header = styled('div', { shouldForwardProp: (name) => name !== 'isDraggable' })<{
  isDraggable: boolean;
}>`
  display: flex;
  align-items: center;
  gap: 0.25rem;
  cursor: ${({ isDraggable }) => (isDraggable ? 'grab' : 'auto')};
`;

/** As high as the editor of a few choices with the checkbox below it. */
const ChoicesOutline = styled.div`
  min-height: 9rem;
`;

const Name = styled(T5)`
  flex: 1;
  color: ${neutral(700)};
  overflow-wrap: anywhere;
`;
