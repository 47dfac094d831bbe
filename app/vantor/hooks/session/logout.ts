import { wasInterrupted } from 'app/_helpers/auth/interruptedPath';
import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { forgetAllWork } from 'app/_helpers/unsavedWork/keptWork';
import { getWirecall } from 'app/_helpers/wirecall';
import { HttpError } from 'lib/http';
import { sessionHeaders } from 'lib/session/headers';
import { type SessionKeys, sessionsOfTab } from 'lib/session/keys';
import { announceSignOut } from 'lib/session/signOutAcrossTabs';

interface LogoutResponse {
  /** The identity provider's sign-out URL. */
  logoutUrl?: string;
}

export type LogoutResult = { success: true; logoutUrl?: string } | { success: false; error: Error };

const UNAUTHORISED = 401;

/** A 401 counts as success: the session has already ended on the server. */
async function endServerSession(session: SessionKeys): Promise<LogoutResponse> {
  const headers = sessionHeaders(session);
  try {
    return await getWirecall().delete<LogoutResponse>('/login', { no_redirect: '1' }, { headers });
  } catch (error) {
    if (error instanceof HttpError && error.status === UNAUTHORISED) return {};
    throw error;
  }
}

/**
 * Ends the session in all of the member's tabs, once the server knows. If they have signed out on
 * purpose, nothing that they wrote stays on this device.
 */
export async function leaveSession(isOnPurpose: boolean) {
  if (isOnPurpose) forgetAllWork();
  announceSignOut(isOnPurpose);
  await sessionChanged(null);
}

/**
 * Ends the session, on the server first: that request still needs the keys. Whoever acts as another
 * member is signed out of their own account too.
 */
export async function logout(): Promise<LogoutResult> {
  try {
    let logoutUrl: string | undefined;
    for (const session of sessionsOfTab()) {
      const answer = await endServerSession(session);
      logoutUrl ??= answer.logoutUrl;
    }
    await leaveSession(!wasInterrupted());
    return logoutUrl ? { success: true, logoutUrl } : { success: true };
  } catch (error) {
    console.error('Error Logging out', error);
    return { success: false, error: error as Error };
  }
}
