/*
 * Shows one text input per label that a field's type can have, and writes each keystroke either to
 * the form's state or to the caller's onChange. The labels on offer come from the type and are
 * then narrowed by the field's search rules. With none left, the whole box is omitted.
 */
import { Container } from 'app/_components/FormElements/Container';
import { ErrorLine } from 'app/_components/FormElements/ErrorLine';
import { Input } from 'app/_components/FormElements/Input';
import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { allLabels, fieldKinds, type LabelType } from 'app/_components/Post/fieldTypes/fieldKinds';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { EditedField } from '../FormBuilderContext/editedForm';
import { type LabelChange, useFormFieldLabelState } from '../FormBuilderContext/formHooks';

/**
 * A title has just its input label, whatever fieldKinds says. A type that fieldKinds doesn't know
 * gets all labels.
 */
const labelsOf = (type: string): readonly LabelType[] =>
  type === FieldType.title ? ['input'] : (fieldKinds[type]?.labels ?? allLabels);

const labelIds: Record<LabelType, PhraseId> = {
  input: 'input_label_blurb',
  post: 'post_view_label_blurb',
  search: 'search_view_label_blurb',
};

/**
 * Counted in UTF-16 units, as string length is. Exceeding it brings up a warning but doesn't stop
 * the text from being stored.
 */
const LONGEST_LABEL = 1000;

interface FormFieldLabelsProps {
  field: EditedField;
  /** Takes the place of changing the field's own label. */
  onChange?: (change: LabelChange) => void;
}

/** The texts that stand beside a field where it is filled in, read and searched. */
export function FormFieldLabels({ field, onChange }: FormFieldLabelsProps) {
  const { translate } = useTranslation();
  const { setFormFieldLabel } = useFormFieldLabelState();
  const { id: fieldId, type, label, searchRules } = field;
  // The search label goes only when the rules are exactly 'none'; a field whose rules are unset
  // keeps it.
  const available = labelsOf(type).filter(
    (labelType) => labelType !== 'search' || searchRules !== 'none',
  );
  if (available.length === 0) return null;

  // How far the input label is over the limit: 1003 characters give 3, and a missing label gives
  // -1000, which shows no warning.
  const excess = (label.input?.length ?? 0) - LONGEST_LABEL;
  // With onChange given, the form's own state is left untouched, so the caller must store the text
  // and pass it back in field.
  const change = (labelType: LabelType, labelText: string) =>
    onChange
      ? onChange({ labelType, labelText })
      : setFormFieldLabel({ fieldId, labelType, labelText });
  return (
    <Container label={translate('labels')}>
      {available.map((labelType) => (
        <div key={labelType}>
          <Input
            padded
            label={translate(labelIds[labelType])}
            name={labelType}
            value={label[labelType] ?? ''}
            onChange={({ target }) => change(labelType, target.value)}
          />
          {labelType === 'input' && excess > 0 && (
            <ErrorLine
              error={{
                message: translate('text_length_warning', {
                  characterCount: translate('character_count', { smart_count: excess }),
                }),
              }}
            />
          )}
        </div>
      ))}
    </Container>
  );
}
