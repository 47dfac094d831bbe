import type { SendTestEmailInput } from 'app/vantor/gql/generated/operations';
import { SEND_TEST_EMAIL } from 'app/vantor/gql/src/newsletters/mutation/sendTestEmail';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Mails a newsletter to one address. The result is false if it couldn't be sent. */
export function useSendTestEmail() {
  const [sendTestEmail, state] = useAction(
    SEND_TEST_EMAIL,
    ({ toEmail, newsletterId, htmlBody, subjectText }: SendTestEmailInput) => ({
      variables: { input: { toEmail, newsletterId, htmlBody, subjectText } },
    }),
  );
  return { sendTestEmail, ...state };
}
