import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { useCallback, useMemo } from 'react';
import { type LabelChange, useFormOptionsState } from '../FormBuilderContext/formHooks';
import { FormFieldCard } from './FormFieldCard';

/** The card of the post's title, of which only the label can be edited. */
export function FormEditorTitle() {
  const { formOptions, setFormOptions } = useFormOptionsState();
  const titleLabel = formOptions.titleLabel ?? '';
  const field = useMemo(
    () => ({
      id: FieldType.title,
      name: FieldType.title,
      type: FieldType.title,
      label: { input: titleLabel },
    }),
    [titleLabel],
  );
  const changeLabel = useCallback(
    ({ labelText }: LabelChange) =>
      setFormOptions({ formOption: 'titleLabel', formOptionValue: labelText }),
    [setFormOptions],
  );
  return <FormFieldCard field={field} onFieldLabelChange={changeLabel} />;
}
