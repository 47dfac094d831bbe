import { faChalkboardUser } from '@fortawesome/free-solid-svg-icons';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useResetClientTutorials } from 'app/vantor/hooks/user/mutations/useResetClientTutorials';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { ActionButton } from './ActionButton';

export function ResetTutorials({ user }: { user: Profile }) {
  const { resetClientTutorials, loading } = useResetClientTutorials({ userId: user.id });
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const action = async () => {
    const { data } = await resetClientTutorials();
    if (data?.resetClientTutorials) enqueueSnackbar(translate('reset_tutorials_success'));
  };
  return (
    <ActionButton
      textId="reset_tutorials"
      icon={faChalkboardUser}
      action={action}
      loading={loading}
    />
  );
}
