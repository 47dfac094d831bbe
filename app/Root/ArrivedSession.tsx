import { useConfirmSwitch } from 'app/_components/Modals/useConfirmSwitch';
import { clearCookies, getMainDomain, ORIGINAL_KEYS } from 'app/_helpers/auth/utils';
import { settleAllWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { reloadWithSession } from 'app/vantor/hooks/session/reloadWithSession';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { sessionHeaders } from 'lib/session/headers';
import { arrivedSession, refuseArrivedSession, type SessionKeys } from 'lib/session/keys';
import { isFilled } from 'lib/settings/acceptSettings';
import { requestDocument } from 'lib/settings/settingsDocument';
import { useEffect, useEffectEvent } from 'react';

/** Whether a session is live, and not just another one of this member. */
async function isOfSomebodyElse(session: SessionKeys, myId: number | undefined) {
  const options = { headers: sessionHeaders(session) };
  const { user_settings } = await requestDocument(getMainDomain(), options);
  return isFilled(user_settings) && Object(user_settings).user_id !== myId;
}

const question = <Translate id="session_arrived_message" />;

/** Asks which account to go on with, if a sign-in page has left the session of another one. */
export function ArrivedSession() {
  const { data: me } = useUser();
  const confirmSwitch = useConfirmSwitch();

  const settle = useEffectEvent(async (session: SessionKeys) => {
    const isAccepted =
      (await isOfSomebodyElse(session, me?.id)) &&
      (await confirmSwitch(question)) &&
      (await settleAllWork());
    if (!isAccepted) return refuseArrivedSession();
    clearCookies(ORIGINAL_KEYS);
    await reloadWithSession(session);
  });

  useEffect(() => {
    const session = arrivedSession();
    // If the server can't say whose it is, the next start looks again.
    if (session) settle(session).catch((error) => console.warn(error));
  }, []);
  return null;
}
