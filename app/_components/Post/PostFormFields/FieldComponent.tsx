import type { FormField } from 'app/vantor/hooks/forms';
import { useCallback } from 'react';
import { DefaultFieldTypePlaceholder } from '../fieldTypes/DefaultFieldTypePlaceholder';
import { fieldTypeComponentMap } from '../fieldTypes/fieldTypeComponentMap';
import { PostStateAction, usePostContextState } from '../PostContext';
import { savedValue } from '../PostContext/savedValue';
import { shouldShow } from './shouldShow';

interface FieldComponentProps {
  field: FormField;
  showReminders: boolean;
}

/** One form field, connected to the post context. */
export function FieldComponent({ field, showReminders }: FieldComponentProps) {
  const { saved, preFilledPost, mode, isAdmin, dispatch } = usePostContextState();
  const { id, name, type, label, values, options, required, validationRegex, security } = field;
  const onChange = useCallback(
    (value: unknown) =>
      dispatch({ type: PostStateAction.updateForm, formUpdates: { [name]: { value } } }),
    [dispatch, name],
  );
  if (!shouldShow({ saved, mode, isAdmin, name, type, security })) return null;

  const Field = fieldTypeComponentMap[type];
  if (!Field) return <DefaultFieldTypePlaceholder type={type} />;
  return (
    <Field
      padded
      {...{ id, name, label, values, options, required, validationRegex, security }}
      savedValue={savedValue(saved, name)}
      preFilledValue={savedValue(preFilledPost, name)}
      onChange={onChange}
      showReminders={showReminders}
    />
  );
}
