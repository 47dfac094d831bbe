import { faUserCheck } from '@fortawesome/free-solid-svg-icons';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useReactivateUser } from 'app/vantor/hooks/user/mutations/useReactivateUser';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { ActionButton } from './ActionButton';

export function ReactivateUser({ user }: { user: Profile }) {
  const { reactivateUser } = useReactivateUser({ userId: user.id });
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const action = async () => {
    const { data } = await reactivateUser();
    if (data?.reactivateUser.disabled === false) enqueueSnackbar(translate('user_reactivated'));
  };
  return (
    <ActionButton
      textId="reactivate_user"
      icon={faUserCheck}
      action={action}
      confirm={{
        title: translate('confirm_title'),
        message: translate('reactivate_user_confirmation'),
      }}
    />
  );
}
