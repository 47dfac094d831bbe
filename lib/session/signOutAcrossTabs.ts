import { getAuthHeaders, sessionHeaders } from './headers';
import { MEMBER_ID, memberOfTab, type SessionKeys, sessionsOfTab } from './keys';
import { getMainDomain } from './mainDomain';
import { sessionStore, store } from './storage';

/** A channel rather than `storage` events, since per-tab sessions never reach local storage. */
const CHANNEL = 'sign-out';

const signOutOfTab = (isOnPurpose: boolean) => ({
  isOnPurpose,
  memberId: memberOfTab(),
  sessionKeys: sessionsOfTab().map(({ session_key }) => session_key),
});

/** Records whose tab this is: one member may have signed in separately in several tabs. */
export const setTabMember = (id: number) => store(sessionStore(), MEMBER_ID, String(id));

type SignOut = ReturnType<typeof signOutOfTab>;

/** Tells the other tabs about a sign-out. Call it before the keys are cleared. */
export function announceSignOut(isOnPurpose = false) {
  const channel = new BroadcastChannel(CHANNEL);
  channel.postMessage(signOutOfTab(isOnPurpose));
  channel.close();
}

/** Ends this tab's sessions on the server without waiting. The requests survive a page load. */
export function abandonServerSession(sessions: SessionKeys[] = sessionsOfTab()) {
  for (const session of sessions) {
    fetch(`${getMainDomain()}/login`, {
      method: 'DELETE',
      keepalive: true,
      headers: {
        ...getAuthHeaders(),
        ...sessionHeaders(session),
        'Content-Type': 'application/json',
        'X-Requested-With': 'XMLHttpRequest',
      },
      body: JSON.stringify({ no_redirect: '1' }),
    }).catch((error) => console.error('Error Logging out', error));
  }
}

/**
 * Calls `listener` when this tab's member signs out in another tab, also if they act as somebody
 * else in one of the two. Returns the unsubscribe.
 */
export function onSignOutElsewhere(listener: (signOut: SignOut) => void) {
  const channel = new BroadcastChannel(CHANNEL);
  channel.onmessage = ({ data: ended }: MessageEvent<SignOut>) => {
    const sessions = sessionsOfTab();
    const left = sessions.filter(({ session_key }) => !ended.sessionKeys.includes(session_key));
    const memberId = memberOfTab();
    const isSameMember = Boolean(memberId) && memberId === ended.memberId;
    if (!sessions.length || (left.length === sessions.length && !isSameMember)) return;
    abandonServerSession(left);
    listener(ended);
  };
  return () => channel.close();
}
