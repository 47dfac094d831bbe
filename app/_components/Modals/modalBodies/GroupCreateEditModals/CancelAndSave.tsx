/*
 * Ends the group dialog, by cancelling or by saving the state shared through the modal's context.
 * A save passes through two layers: the outer one turns a failure into the message above the
 * buttons, the inner one supplies the latest group to send.
 */
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useSaveFailure } from 'app/_components/useSaveFailure';
import { Translate } from 'app/_translate';
import { useCreateGroup } from 'app/vantor/hooks/groups/mutations/useCreateGroup';
import { useUpdateGroup } from 'app/vantor/hooks/groups/mutations/useUpdateGroup';
import { Action, Actions, CancelAction } from '../actions';
import { useGroupModalContext } from './GroupModalContext';
import { groupInputOf } from './groupState';
import { NAME_FORM } from './NameAndType';

export function CancelAndSave({ closeModal }: { closeModal: () => void }) {
  const { allowSave, save, isSaving } = useGroupModalContext();
  const { createGroup } = useCreateGroup();
  const { updateGroup } = useUpdateGroup();
  const { enqueueSnackbar } = useSnackbar();
  const { attempt, failure } = useSaveFailure();

  const saveAndClose = async () => {
    const isSaved = await attempt(() =>
      save(async (_changes, latest) => {
        // Built from the group that the save hands over, which may be newer than the one last
        // rendered. Its id decides between updating and creating.
        const input = groupInputOf(latest);
        await (latest.id ? updateGroup({ ...input, groupId: latest.id }) : createGroup(input));
        enqueueSnackbar(<Translate id="group_changes_saved_confirm" />);
      }),
    );
    // After a failed save the dialog stays open, so the edits and the message remain visible.
    if (isSaved) closeModal();
  };
  return (
    <>
      {failure}
      <Actions>
        <CancelAction onClick={closeModal} />
        {allowSave && (
          <Action
            type="submit"
            form={NAME_FORM}
            text={<Translate id="save_group" />}
            loading={isSaving}
            onClick={saveAndClose}
          />
        )}
      </Actions>
    </>
  );
}
