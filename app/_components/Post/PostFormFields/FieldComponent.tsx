/*
 * Picks the editor or view for a field's type and connects it to the post state. Values come down
 * from the working copy or else from the saved post, and changes go back as actions under the
 * field's name. Starting values take a separate action, so that they can be told from the author's
 * own changes.
 */
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useCallback } from 'react';
import { DefaultFieldTypePlaceholder } from '../fieldTypes/DefaultFieldTypePlaceholder';
import { fieldTypeComponentMap } from '../fieldTypes/fieldTypeComponentMap';
import { usePostContextState } from '../PostContext/PostContext';
import { PostStateAction } from '../PostContext/reducer';
import { savedValue } from '../PostContext/savedValue';
import { PostMode } from '../PostContext/types';
import { shouldShow } from './shouldShow';

interface FieldComponentProps {
  field: Pick<FormField, 'name' | 'type' | 'label'> & Partial<FormField>;
  showReminders: boolean;
}

/** One form field, connected to the post context. */
export function FieldComponent({ field, showReminders }: FieldComponentProps) {
  const { saved, state, preFilledPost, mode, isAdmin, dispatch } = usePostContextState();
  const { id, name, type, label, values, options, required, validationRegex, security } = field;
  const onChange = useCallback(
    (value: unknown, picks?: SearchEntity[]) =>
      dispatch({
        type: PostStateAction.updateForm,
        formUpdates: { [name]: { value } },
        picks: picks && { [name]: picks },
        fieldId: id,
      }),
    [dispatch, name, id],
  );
  const onPreset = useCallback(
    (value: unknown) => dispatch({ type: PostStateAction.preset, form: { [name]: { value } } }),
    [dispatch, name],
  );
  // Must stay below the hooks, which have to run in the same order on every render.
  if (!shouldShow({ saved, mode, isAdmin, name, type, security })) return null;

  const Field = fieldTypeComponentMap[type];
  if (!Field) return <DefaultFieldTypePlaceholder type={type} />;
  // A removed field's entry, found by id, takes precedence over the form's value under that name,
  // and brings its own picks.
  const removed = state.removed?.find((entry) => entry.field.id === id);
  const written = removed ?? state.content?.form?.[name];
  // Viewing ignores the working copy. Otherwise an entry without a value is passed as null, so a
  // field cleared from 'Red' stays empty instead of falling back to the saved 'Red'.
  const entry = mode === PostMode.view ? undefined : written;
  return (
    <Field
      padded
      {...{ id, name, label, values, options, required, validationRegex, security }}
      savedValue={entry ? (entry.value ?? null) : savedValue(saved, name)}
      picks={entry && (removed ? removed.picks : state.picks?.[name])}
      preFilledValue={savedValue(preFilledPost, name)}
      onChange={onChange}
      onPreset={onPreset}
      showReminders={showReminders}
    />
  );
}
