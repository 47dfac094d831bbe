import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { useErrorText } from 'app/_translate/useErrorText';
import { useCreateGroup } from 'app/vantor/hooks/groups/mutations/useCreateGroup';
import { useUpdateGroup } from 'app/vantor/hooks/groups/mutations/useUpdateGroup';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { useState } from 'react';
import { Action, Actions, LeftAction } from '../actions';
import { useGroupModalContext } from './GroupModalContext';
import { groupInputOf } from './groupState';
import { NAME_FORM } from './NameAndType';

/** A refused save leaves the dialog open, and says why: a toast would cover the buttons. */
export function CancelAndSave({ closeModal }: { closeModal: () => void }) {
  const errorText = useErrorText();
  const { state, allowSave, save, isSaving } = useGroupModalContext();
  const { createGroup } = useCreateGroup();
  const { updateGroup } = useUpdateGroup();
  const { enqueueSnackbar } = useSnackbar();
  const [failure, setFailure] = useState('');

  const saveAndClose = async () => {
    setFailure('');
    try {
      const isSaved = await save(async (_changes, latest) => {
        const input = groupInputOf(latest);
        await (state.id ? updateGroup({ ...input, groupId: state.id }) : createGroup(input));
        enqueueSnackbar(<Translate id="group_changes_saved_confirm" />);
      });
      if (isSaved) closeModal();
    } catch (error) {
      markHandled(error);
      setFailure(errorText(error));
    }
  };
  return (
    <>
      {failure && <Failure>{failure}</Failure>}
      <Actions>
        <LeftAction tertiary text={<Translate id="cancel" />} onClick={closeModal} />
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

const Failure = styled(ErrorBanner)`
  margin: 0.75rem 0 0;
  max-width: none;
`;
