import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { useConflictNotice } from 'app/_components/ToastNotifications/useConflictNotice';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useKeptWork } from 'app/_helpers/unsavedWork/keptWork';
import { PlaceContext } from 'app/_helpers/unsavedWork/places';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useUpdateForm } from 'app/vantor/hooks/forms/mutations/useUpdateForm';
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { useLazyForm } from 'app/vantor/hooks/forms/query/useLazyForm';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import {
  createContext,
  type ReactNode,
  use,
  useCallback,
  useContext,
  useMemo,
  useState,
} from 'react';
import {
  type Draft,
  isContested,
  isEdited,
  openDraft,
  receive,
  removedFields,
  revert,
} from './draft';
import { type EditedForm, formChanges } from './editedForm';
import { useSaveBar } from './useSaveBar';

/** Replaces the working copy, or changes its latest state. */
export type SetFormState = (change: EditedForm | ((form: EditedForm) => EditedForm)) => void;

interface FormBuilderContextValue {
  /** The working copy. */
  formState: EditedForm;
  setFormState: SetFormState;
  /** True for a moment after a revert. */
  shouldReset: boolean;
  isEdited: boolean;
  /** What the preview shows. */
  modeType: PostMode;
  setModeType: (mode: PostMode) => void;
}

const FormBuilderContext = createContext<FormBuilderContextValue | null>(null);

/** Apart from the working copy, so that an editor of one field doesn't follow all the others. */
const SetFormContext = createContext<SetFormState>(() => {});

interface FormSettings extends Pick<EditedForm, 'name' | 'description' | 'type' | 'options'> {
  shouldReset: boolean;
}

/** The form without its fields, which change with every keystroke in a card. */
const FormSettingsContext = createContext<FormSettings | null>(null);

/** Null outside a provider. */
export const useFormBuilderContext = () => useContext(FormBuilderContext);

export const useSetFormState = () => useContext(SetFormContext);

export const useFormSettings = () => useContext(FormSettingsContext);

const RESET_DURATION = 1000;

const withoutSent = (draft: Draft): Draft => ({ ...draft, sent: undefined });

/** The draft of a form, which follows the stored one, and the actions that end the editing. */
function useDraft(form: Form, keptAs = '') {
  const errorText = useErrorText();
  const { translate } = useTranslation();
  const kept = useKeptWork(keptAs, openDraft({ ...form, fields: [] }));
  const [draft, setDraft] = useState(() => (kept ? receive(kept, form) : openDraft(form)));
  const [loaded, setLoaded] = useState(form);
  const reportConflict = useConflictNotice<Form>();
  // Until a save has ended, nobody knows whether the stored form has its edits.
  if (form !== loaded && !draft.sent) {
    setLoaded(form);
    if (isContested(draft, form)) reportConflict(form);
    setDraft(receive(draft, form));
  }

  const { getForm } = useLazyForm({ fetchPolicy: 'network-only' });
  const { updateForm } = useUpdateForm({ formId: form.id });
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const latest = useLatest(draft);

  const save = async () => {
    const pressed = latest.current;
    if (pressed.sent) return;
    setDraft((current) => ({ ...current, sent: pressed.edited }));
    try {
      // A save removes the fields that it doesn't list, so it must know those of a colleague.
      const newest = await getForm({ formId: form.id });
      // The newer form arrives once this has ended, and the member hears of it.
      if (newest && isContested(pressed, newest.getForm)) return;
      const { edited } = newest ? receive(pressed, newest.getForm) : pressed;
      const { data } = await updateForm(formChanges(edited));
      const saved = data?.updateForm;
      if (!saved) return;
      setDraft((current) => receive(current, saved));
      enqueueSnackbar(translate('form_updated'));
    } catch (error) {
      markHandled(error);
      enqueueError(errorText(error), 'top');
    } finally {
      setDraft(withoutSent);
    }
  };

  const { openModal } = useModal();
  const { inputs } = use(PlaceContext);
  /** The server deletes what was entered in a removed field, from every post. */
  const confirmAndSave = () => {
    inputs.settle();
    const removed = removedFields(latest.current);
    if (!removed.length) return save();
    const names = removed.map(({ name }) => name).join(', ');
    openModal(
      ModalType.confirmAction,
      { title: <Translate id="removed_fields" /> },
      {
        message: <Translate id="removed_fields_warning" extraProps={{ names }} />,
        confirmButtonText: <Translate id="save" />,
        cancelButtonText: <Translate id="cancel" />,
        confirmAction: () => void save(),
      },
    );
  };

  const hasEdits = useMemo(() => isEdited(draft), [draft]);
  useUnsavedWork(hasEdits, {
    keep: keptAs ? { name: keptAs, read: () => withoutSent(latest.current) } : undefined,
  });
  return { draft, setDraft, hasEdits, save: confirmAndSave };
}

interface ProviderProps {
  form: Form;
  /** Names the edits, which then survive the end of the session. */
  keptAs?: string;
  children: ReactNode;
}

/** Holds the working copy of a form, and shows the floating bar while that has unsaved edits. */
export function FormBuilderContextProvider({ form, keptAs, children }: ProviderProps) {
  const { draft, setDraft, hasEdits, save } = useDraft(form, keptAs);
  const [shouldReset, setShouldReset] = useState(false);
  const [modeType, setModeType] = useState<PostMode>(PostMode.edit);

  const setFormState = useCallback<SetFormState>(
    (change) =>
      setDraft((current) => ({
        ...current,
        edited: typeof change === 'function' ? change(current.edited) : change,
      })),
    [setDraft],
  );
  const revertChanges = () => {
    setDraft(revert);
    setShouldReset(true);
    setTimeout(setShouldReset, RESET_DURATION, false);
  };
  useSaveBar({
    isEdited: hasEdits,
    isSaving: Boolean(draft.sent),
    onRevert: revertChanges,
    onSave: save,
  });

  const formState = draft.edited;
  const value = useMemo(
    () => ({ formState, setFormState, shouldReset, isEdited: hasEdits, modeType, setModeType }),
    [formState, setFormState, shouldReset, hasEdits, modeType],
  );
  const { name, description, type, options } = formState;
  const settings = useMemo(
    () => ({ name, description, type, options, shouldReset }),
    [name, description, type, options, shouldReset],
  );
  return (
    <SetFormContext value={setFormState}>
      <FormSettingsContext value={settings}>
        <FormBuilderContext value={value}>{children}</FormBuilderContext>
      </FormSettingsContext>
    </SetFormContext>
  );
}
