import type { SessionKeys } from 'app/_helpers/auth/sessionChanged';
import { getSessionKey, getSharedKey, setCookie } from 'app/_helpers/auth/utils';
import { getWirecall } from 'app/_helpers/wirecall';
import { deregisterDevice } from 'app/native/deregisterDevice';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useState } from 'react';
import { startAfresh } from './startAfresh';

interface OriginalSession {
  original_shared_key: string;
  original_session_key: string;
  original_user_id: number | string;
}

type Answer = Partial<SessionKeys & OriginalSession>;

const REFUSED = 'The was an error trying to log in as this user.';

/** Puts the administrator's own session aside: the server's word on it, else the one in use. */
function keepOriginal(answer: Answer, myId: number | undefined) {
  const { original_shared_key, original_session_key, original_user_id } = answer;
  const isNamed = original_shared_key && original_session_key && original_user_id;
  const original = isNamed
    ? { original_shared_key, original_session_key, original_user_id }
    : {
        original_shared_key: getSharedKey(),
        original_session_key: getSessionKey(),
        original_user_id: myId,
      };
  for (const [key, value] of Object.entries(original)) setCookie(key, String(value));
}

/** Lets an administrator act as another member; `useSwitchBackUser` leads back. */
export function useSwitchUser({ userId }: { userId?: number }) {
  const { data: me } = useUser();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<Error>();

  async function lazySwitchUser(member: { userId?: number }) {
    setLoading(true);
    setError(undefined);
    try {
      await deregisterDevice();
      const answer = await getWirecall().get<Answer>(
        `/su/${member.userId}/sessions/0.json?no_location_forward=1`,
      );
      const { shared_key, session_key } = answer;
      if (!shared_key || !session_key) throw new Error(REFUSED);
      keepOriginal(answer, me?.id);
      await startAfresh({ shared_key, session_key });
    } catch (failure) {
      setError(failure as Error);
      setLoading(false);
    }
  }

  return { loading, error, switchUser: () => lazySwitchUser({ userId }), lazySwitchUser };
}
