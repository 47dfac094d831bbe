import { deregisterDevice } from 'app/_helpers/auth/deregisterDevice';
import type { SessionKeys } from 'app/_helpers/auth/sessionChanged';
import { clearCookies, getCookie, ORIGINAL_KEYS } from 'app/_helpers/auth/utils';
import { settleAllWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { getWirecall } from 'app/_helpers/wirecall';
import { useTranslate } from 'app/_translate';
import { useState } from 'react';
import { reloadWithSession } from './reloadWithSession';

/** Restores an administrator's own session after they have acted as another member. */
export function useSwitchBackUser() {
  const failed = useTranslate({ id: 'switch_back_failed' });
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<Error>();

  /** Never rejects: it resolves to the failure, which is also `error`. */
  async function switchBackUser(): Promise<Error | undefined> {
    if (!(await settleAllWork())) return;
    setLoading(true);
    setError(undefined);
    try {
      await deregisterDevice();
      const { shared_key, session_key } = await getWirecall().get<Partial<SessionKeys>>(
        '/exit/1/sessions/0.json',
        {
          params: {
            no_location_forward: 1,
            original_shared_key: getCookie('original_shared_key') || '',
            original_session_key: getCookie('original_session_key') || '',
          },
        },
      );
      if (!shared_key || !session_key) throw new Error(failed);
      clearCookies(ORIGINAL_KEYS);
      await reloadWithSession({ shared_key, session_key });
    } catch (failure) {
      setError(failure as Error);
      return failure as Error;
    } finally {
      setLoading(false);
    }
  }

  return { loading, error, switchBackUser };
}
