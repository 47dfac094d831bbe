import { deregisterDevice } from 'app/_helpers/auth/deregisterDevice';
import type { SessionKeys } from 'app/_helpers/auth/sessionChanged';
import { getSessionKey, getSharedKey, setCookie } from 'app/_helpers/auth/utils';
import { settleAllWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { getWirecall } from 'app/_helpers/wirecall';
import { useTranslate } from 'app/_translate';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useState } from 'react';
import { reloadWithSession } from './reloadWithSession';

interface OriginalSession {
  original_shared_key: string;
  original_session_key: string;
  original_user_id: number | string;
}

type SwitchResponse = Partial<SessionKeys & OriginalSession>;

/** Saves the administrator's own session: the one in the response, else the current one. */
function storeOriginalSession(response: SwitchResponse, myId: number | undefined) {
  const { original_shared_key, original_session_key, original_user_id } = response;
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

/** Lets an administrator act as another member; `useSwitchBackUser` reverses it. */
export function useSwitchUser({ userId }: { userId?: number }) {
  const { data: me } = useUser();
  const failed = useTranslate({ id: 'switch_to_member_failed' });
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<Error>();

  async function lazySwitchUser(member: { userId?: number }) {
    if (!(await settleAllWork())) return;
    setLoading(true);
    setError(undefined);
    try {
      await deregisterDevice();
      const response = await getWirecall().get<SwitchResponse>(
        `/su/${member.userId}/sessions/0.json?no_location_forward=1`,
      );
      const { shared_key, session_key } = response;
      if (!shared_key || !session_key) throw new Error(failed);
      storeOriginalSession(response, me?.id);
      await reloadWithSession({ shared_key, session_key });
    } catch (failure) {
      setError(failure as Error);
      setLoading(false);
    }
  }

  return { loading, error, switchUser: () => lazySwitchUser({ userId }), lazySwitchUser };
}
