import { useMenuEditorContext } from 'app/_components/MenuRedesign/MenuEditor/Context/MenuEditorContext';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useReportSwitchFailure } from 'app/_components/ToastNotifications/useSwitchFailureToast';
import { useSaveFailure } from 'app/_components/useSaveFailure';
import { history } from 'app/_helpers/history';
import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { Translate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { useSwitchBackUser } from 'app/vantor/hooks/session/useSwitchBackUser';
import { T5 } from 'lib/styling';
import { Action, Actions, CancelAction, QuestionBody } from './actions';

interface MenuSaveConfirmProps {
  /** An administrator is acting as another account, and returns to their own after saving. */
  isLogginInAs: boolean;
  closeModal: () => void;
}

/** Saves the edited menu for everyone and leaves the editor. Stays open if saving fails. */
export default function MenuSaveConfirmBody({ isLogginInAs, closeModal }: MenuSaveConfirmProps) {
  const { onSaveChanges, savingChanges } = useMenuEditorContext();
  const { switchBackUser, loading: isSwitchingBack } = useSwitchBackUser();
  const { attempt, failure } = useSaveFailure();
  const { enqueueSnackbar } = useSnackbar();
  const reportSwitchFailure = useReportSwitchFailure();
  const isMounted = useIsMounted();
  const isBusy = savingChanges || isSwitchingBack;

  const confirm = async () => {
    if (isBusy) return;
    if (!(await attempt(onSaveChanges))) return;
    enqueueSnackbar(<Translate id="menu_changes_saved" />);
    // The dialog was dismissed during the request, so the member may be somewhere else by now.
    if (!isMounted()) return;
    if (!isLogginInAs) return history.backOrHome();
    await history.push(routes.home);
    const failure = await switchBackUser();
    if (failure) reportSwitchFailure(failure);
  };
  return (
    <QuestionBody>
      <T5>
        <Translate id="menu_save_question" />
      </T5>
      {failure}
      <Actions>
        <CancelAction onClick={closeModal} />
        <Action
          text={<Translate id={isLogginInAs ? 'confirm_and_switch_back' : 'confirm'} />}
          loading={isBusy}
          onClick={confirm}
        />
      </Actions>
    </QuestionBody>
  );
}
