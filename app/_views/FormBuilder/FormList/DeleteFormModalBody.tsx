/*
 * Asks before a form is deleted, then deletes it. It loads the form with its folders: while live
 * folders use it, they are listed and there is no delete button; otherwise the final warning and
 * the button appear. Success closes the dialog and is reported, while failure keeps it open.
 */
import { LoadFailure } from 'app/_components/LoadFailure';
import { Action, Actions, CancelAction } from 'app/_components/Modals/modalBodies/actions';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useDeleteForm } from 'app/vantor/hooks/forms/mutations/useDeleteForm';
import { useFormWithFolders } from 'app/vantor/hooks/forms/query/useFormWithFolders';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { FolderLinks, folderCountOf, folderWord, liveFoldersOf, Warning } from './FormFolders';

interface DeleteFormProps {
  formId: number;
  closeModal: () => void;
}

/** Deletes a form, or lists the folders that still use it. */
export default function DeleteFormModalBody({ formId, closeModal }: DeleteFormProps) {
  const { translate } = useTranslation();
  const { data: form, loading, error, refetch } = useFormWithFolders({ formId });
  const { deleteForm, loading: isDeleting } = useDeleteForm();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();

  const confirm = async ({ name }: { name: string }) => {
    // A second press during a running deletion would send it again.
    if (isDeleting) return;
    try {
      await deleteForm({ formId, name });
    } catch (error) {
      // Marked because this dialog shows its own message for the error.
      markHandled(error);
      enqueueError(translate('failed_to_delete_form'));
      // A folder may have been given the form since.
      refetch().catch(() => {});
      // Leaves the dialog open. If the refetch brings a live folder, the links replace the delete
      // button. A failure of the refetch itself is dropped, as the user has just been told of an
      // error.
      return;
    }
    closeModal();
    enqueueSnackbar(translate('form_successfully_deleted'));
  };

  // Also empty while there is no form, so the delete button checks `form` as well: an empty list
  // alone could mean that nothing has loaded yet.
  const folders = form ? liveFoldersOf(form) : [];
  const count = form ? folderCountOf(form) : 0;
  // The parts are drawn side by side without an early return, so the cancel button is there while
  // loading and after a failure.
  return (
    <Body>
      {loading && <Spinner isRelative size={30} text={translate('loading')} />}
      {!loading && !form && (
        <LoadFailure error={error} labelId="form_not_loaded" onRetry={refetch} />
      )}
      {form && (
        <Warning>
          {folders.length
            ? `${translate('form_is_used', { formName: form.type })} ${count} ${folderWord(translate, count)}. ${translate('delete_forms_warning')}`
            : translate('delete_form_final_warning', { formName: form.name })}
        </Warning>
      )}
      {folders.length > 0 && <FolderLinks folders={folders} onFollow={closeModal} />}
      <Actions>
        <CancelAction onClick={closeModal} />
        {form && !folders.length && (
          <Action
            loading={isDeleting}
            text={translate('confirm_delete')}
            onClick={() => confirm(form)}
          />
        )}
      </Actions>
    </Body>
  );
}

/**
 * Both limits give way to a narrow window: at 20rem each comes to 17rem.
 */
const Body = styled.div`
  min-width: min(25rem, 100vw - 3rem);
  max-width: min(37.5rem, 100vw - 3rem);
  color: ${neutral(600)};
`;
