import { faRightFromBracket } from '@fortawesome/free-solid-svg-icons';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useLogUserOutOfAllDevices } from 'app/vantor/hooks/user/mutations/useLogUserOutOfAllDevices';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { ActionButton } from './ActionButton';

export function LogMemberOut({ user }: { user: Profile }) {
  const { logUserOutOfAllDevices, loading } = useLogUserOutOfAllDevices({ userId: user.id });
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const action = async () => {
    const { data } = await logUserOutOfAllDevices();
    if (data?.logUserOutOfAllDevices) enqueueSnackbar(translate('universal_logout_message'));
  };
  return (
    <ActionButton
      textId="profile_log_member_out"
      icon={faRightFromBracket}
      action={action}
      loading={loading}
    />
  );
}
