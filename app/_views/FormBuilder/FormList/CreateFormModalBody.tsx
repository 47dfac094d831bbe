/*
 * Loads a form, suggests a name for its copy and has the copy made. The outer component handles
 * loading and failure and mounts the inner one once the form is there, as the suggested name is
 * built from it. Both buttons run the same save, which copies, closes the dialogs from the top
 * down and, for one of them, goes on to the editor.
 */
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Input } from 'app/_components/FormElements/Input';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useDialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { Action, Actions, CancelAction } from 'app/_components/Modals/modalBodies/actions';
import { DialogForm } from 'app/_components/Modals/modalBodies/DialogForm';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useHistory } from 'app/_helpers/history';
import { lazy } from 'app/_helpers/lazy';
import { leaveFreely } from 'app/_helpers/unsavedWork/unsavedWork';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useCopyForm } from 'app/vantor/hooks/forms/mutations/useCopyForm';
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { Suspense, useState } from 'react';
import { flushSync } from 'react-dom';
import { FormDialog, FormDialogTitle } from './FormDialog';
import { formPath } from './formPath';

/**
 * Loaded when the preview is first ticked, so the dialog opens without waiting for the preview's
 * code.
 */
const CopiedFormPreview = lazy(() => import('./CopiedFormPreview'));

interface CreateFormProps {
  /** The form to copy. */
  formId: number;
  /** Closes the dialog in which the base form was chosen. */
  closeTemplateModal?: () => void;
  closeModal: () => void;
}

/** Creates a form as a copy of another one. */
export default function CreateFormModalBody(props: CreateFormProps) {
  const { translate } = useTranslation();
  const { data: form, loading, error, refetch } = useForm({ formId: props.formId });
  // The spinner and the failure need `form` to be missing. A form that is already there stays on
  // screen during a refetch, since unmounting CopyForm would lose the typed name.
  return (
    <FormDialog width="37.5rem">
      <FormDialogTitle id={useDialogTitleId()}>{translate('create_new_form')}</FormDialogTitle>
      {form && <CopyForm {...props} form={form} />}
      {!form && loading && <Spinner isRelative size={60} text={translate('loading_form')} />}
      {!form && !loading && (
        <>
          <LoadFailure error={error} labelId="form_not_loaded" onRetry={refetch} />
          <Actions>
            <CancelAction onClick={props.closeModal} />
          </Actions>
        </>
      )}
    </FormDialog>
  );
}

function CopyForm({ form, closeTemplateModal, closeModal }: CreateFormProps & { form: Form }) {
  const { translate } = useTranslation();
  const history = useHistory();
  const { copyForm } = useCopyForm();
  const { fields, edit, save, isSaving } = useEditedRecord(
    { name: translate('copy_name', { name: form.name }) },
    { name: `copy of form ${form.id}` },
  );
  const [showPreview, setShowPreview] = useState(false);

  // The two buttons differ only in `opensEditor`. The name comes from the record that `save`
  // passes in, not from the fields of this render.
  const copy = ({ opensEditor }: { opensEditor: boolean }) =>
    save(async (_changes, { name }) => {
      const { data } = await copyForm({ formId: form.id, name });
      const copyId = data?.copyForm.id;
      // An answer without data or without a copy ends here too, as the optional chaining gives
      // undefined. It returns before anything is closed, so the typed name stays on screen for
      // another try.
      if (!copyId) return false;
      // Only the top dialog can leave the stack, so the one below waits for this one.
      flushSync(closeModal);
      // Missing when the dialog was opened from a form's card, where no choice of a base form came
      // before.
      closeTemplateModal?.();
      // Comes after both dialogs are closed. Awaited, so that a failing move rejects inside the
      // save instead of getting lost. Quick save skips this and leaves the user on the page they
      // were on.
      if (opensEditor) await leaveFreely(() => history.push(formPath(copyId)));
    });
  return (
    <>
      {isSaving && <SavingToast message={translate('creating_form')} />}
      <DialogForm>
        <Input
          autoFocus
          label={translate('name')}
          value={fields.name}
          onChange={({ target }) => edit({ name: target.value })}
        />
        <Buttons>
          <Action
            secondary
            text={translate('quick_save_form')}
            onClick={() => copy({ opensEditor: false })}
          />
          <Action
            type="submit"
            text={translate('save_and_edit_form')}
            onClick={() => copy({ opensEditor: true })}
          />
        </Buttons>
      </DialogForm>
      <Checkbox
        inlineLabel
        label={`${translate('enable_form_preview')} (${form.type})`}
        checked={showPreview}
        onChange={({ target }) => setShowPreview(target.checked)}
      />
      {showPreview && (
        <Suspense fallback={<Spinner isRelative size={60} />}>
          <CopiedFormPreview form={form} />
        </Suspense>
      )}
    </>
  );
}

const Buttons = styled(Actions)`
  margin-top: 0;
`;
