import type { LabelType } from 'app/_components/Post/fieldTypes/fieldKinds';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import { useCallback, useEffect, useMemo, useState } from 'react';
import {
  changeField,
  type EditedField,
  type EditedForm,
  type FieldId,
  wordLabel,
} from './editedForm';
import {
  type SetFormState,
  useFormBuilderContext,
  useFormSettings,
  useSetFormState,
} from './FormBuilderContext';

/** The value of a context that `FormBuilderContextProvider` provides. */
function provided<Value>(value: Value | null) {
  if (!value) throw new Error('FormBuilderContextProvider is missing above this component');
  return value;
}

/** Operations on the working copy that stay the same between renders. */
const useOperations = <Operations>(create: (setFormState: SetFormState) => Operations) => {
  const setFormState = useSetFormState();
  return useMemo(() => create(setFormState), [create, setFormState]);
};

interface FieldChange<Key extends keyof EditedField> {
  fieldId: FieldId;
  key: Key;
  value: EditedField[Key];
}

const fieldOperations = (setFormState: SetFormState) => ({
  setFormField: <Key extends keyof EditedField>({ fieldId, key, value }: FieldChange<Key>) =>
    setFormState((form) => changeField(form, fieldId, (field) => ({ ...field, [key]: value }))),
});

/** Sets one property of a field. */
export const useFormFieldState = () => useOperations(fieldOperations);

type FieldOptions = NonNullable<FormField['options']>;

function settingsOperations(setFormState: SetFormState) {
  const changeOptions = (fieldId: FieldId, change: (options: FieldOptions) => FieldOptions) =>
    setFormState((form) =>
      changeField(form, fieldId, (field) => ({ ...field, options: change(field.options ?? {}) })),
    );
  return {
    setFormFieldSetting: (setting: {
      fieldId: FieldId;
      settingName: string;
      settingValue: unknown;
    }) =>
      changeOptions(setting.fieldId, (options) => ({
        ...options,
        [setting.settingName]: setting.settingValue,
      })),
    setFormFieldMultipleSettings: (settings: {
      fieldId: FieldId;
      additionalOptions: FieldOptions;
    }) =>
      changeOptions(settings.fieldId, (options) => ({ ...options, ...settings.additionalOptions })),
    deleteFormFieldSettings: ({
      fieldId,
      keysToDelete,
    }: {
      fieldId: FieldId;
      keysToDelete: string[];
    }) =>
      changeOptions(fieldId, (options) =>
        Object.fromEntries(Object.entries(options).filter(([key]) => !keysToDelete.includes(key))),
      ),
  };
}

/** Changes the settings in a field's `options`. */
export const useFormFieldSettingsState = () => useOperations(settingsOperations);

export interface LabelChange {
  labelType: LabelType;
  labelText: string;
}

const labelOperations = (setFormState: SetFormState) => ({
  setFormFieldLabel: ({ fieldId, labelType, labelText }: LabelChange & { fieldId: FieldId }) =>
    setFormState((form) =>
      changeField(form, fieldId, (field) => ({
        ...field,
        label: wordLabel(field, labelType, labelText),
      })),
    ),
});

/** Sets one of a field's labels. */
export const useFormFieldLabelState = () => useOperations(labelOperations);

/** The working copy's fields in order. */
export function useFormFieldsState() {
  const { formState, setFormState, shouldReset } = provided(useFormBuilderContext());
  const setFormFields = (fields: EditedField[]) => setFormState((form) => ({ ...form, fields }));
  return { formFields: formState.fields, setFormFields, shouldReset };
}

/** What an editor remembers beside the working copy. Reverting the form resets it. */
export function useStateUntilRevert<State>(initial: State) {
  const { shouldReset } = provided(useFormSettings());
  const [state, setState] = useState(initial);
  useEffect(() => {
    if (shouldReset) setState(initial);
  }, [shouldReset, initial]);
  return [state, setState] as const;
}

interface OptionChange<Key extends keyof EditedForm['options']> {
  formOption: Key;
  formOptionValue: EditedForm['options'][Key];
}

/** The options of the form as a whole. */
export function useFormOptionsState() {
  const { options: formOptions } = provided(useFormSettings());
  const setFormState = useSetFormState();
  const setFormOptions = useCallback(
    <Key extends keyof EditedForm['options']>({ formOption, formOptionValue }: OptionChange<Key>) =>
      setFormState((form) => ({
        ...form,
        options: { ...form.options, [formOption]: formOptionValue },
      })),
    [setFormState],
  );
  return { formOptions, setFormOptions };
}
