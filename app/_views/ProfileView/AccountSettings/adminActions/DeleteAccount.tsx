import { faUserXmark } from '@fortawesome/free-solid-svg-icons';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { clearAllAuthCookies, reload } from 'app/_helpers/auth/utils';
import { letPageGo } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { leaveSession } from 'app/vantor/hooks/session/logout';
import { useDeleteUser } from 'app/vantor/hooks/user/mutations/useDeleteUser';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { ActionButton } from './ActionButton';

/** Long enough to see the toast. */
const SIGN_OUT_DELAY = 500;

async function endSession() {
  await leaveSession(true);
  clearAllAuthCookies();
  letPageGo();
  reload();
}

export function DeleteAccount({ user }: { user: Profile }) {
  const { deleteUser } = useDeleteUser({ userId: user.id });
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const action = async () => {
    const { data } = await deleteUser();
    if (!data?.deleteUser.disabled) return;
    enqueueSnackbar(translate('member_deleted', { name: user.displayName }));
    setTimeout(endSession, SIGN_OUT_DELAY);
  };
  return (
    <ActionButton
      textId="delete_account"
      icon={faUserXmark}
      action={action}
      confirm={{
        title: translate('confirm_title'),
        message: <Translate id="delete_account_confirmation" />,
      }}
    />
  );
}
