import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { useCallback, useMemo } from 'react';
import { useSetFormState } from '../FormBuilderContext/FormBuilderContext';
import { type LabelChange, useFormOptionsState } from '../FormBuilderContext/formHooks';
import { FormFieldCard } from './FormFieldCard';

/** The card of the post's title, of which only the label can be edited. */
export function FormEditorTitle() {
  const titleLabel = useFormOptionsState().formOptions.titleLabel ?? '';
  const setFormState = useSetFormState();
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
      setFormState((form) => ({ ...form, options: { ...form.options, titleLabel: labelText } })),
    [setFormState],
  );
  return <FormFieldCard field={field} onFieldLabelChange={changeLabel} />;
}
