import { faEnvelope, faKey } from '@fortawesome/free-solid-svg-icons';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSendPasswordResetEmail } from 'app/vantor/hooks/user/mutations/useSendPasswordResetEmail';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { ActionButton } from './ActionButton';

export function SendPasswordRest({ user }: { user: Profile }) {
  const { sendPasswordResetEmail } = useSendPasswordResetEmail({ userId: user.id });
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const action = async () => {
    const { data } = await sendPasswordResetEmail();
    if (data?.sendPasswordResetEmail) enqueueSnackbar(translate('reset_password_email_sent'));
  };
  return (
    <Frame>
      <ActionButton
        textId="profile_send_password_reset"
        icon={faKey}
        action={action}
        confirm={{
          title: translate('confirm'),
          message: translate('send_password_email_confirmation'),
        }}
      />
      <Envelope icon={faEnvelope} />
    </Frame>
  );
}

const Frame = styled.div`
  position: relative;
`;

const Envelope = styled(Glyph)`
  position: absolute;
  top: 0.3rem;
  right: 0.25rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 0.5rem;
  pointer-events: none;
`;
