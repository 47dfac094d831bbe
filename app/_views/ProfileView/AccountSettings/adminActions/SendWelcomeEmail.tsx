import { faEnvelope } from '@fortawesome/free-solid-svg-icons';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSendWelcomeEmail } from 'app/vantor/hooks/user/mutations/useSendWelcomeEmail';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { ActionButton } from './ActionButton';

export function SendWelcomeEmail({ user }: { user: Profile }) {
  const { sendWelcomeEmail } = useSendWelcomeEmail({ userId: user.id });
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const action = async () => {
    const { data } = await sendWelcomeEmail();
    if (data?.sendWelcomeEmail) enqueueSnackbar(translate('welcome_email_sent'));
  };
  return (
    <ActionButton
      textId="profile_send_welcome_email"
      icon={faEnvelope}
      action={action}
      confirm={{
        title: translate('confirm'),
        message: translate('send_welcome_email_confirmation'),
      }}
    />
  );
}
