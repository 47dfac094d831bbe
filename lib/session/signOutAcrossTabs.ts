import { getAuthHeaders } from './headers';
import { getSessionKey, MEMBER_ID } from './keys';
import { getMainDomain } from './mainDomain';
import { sessionStore } from './storage';

/** A channel rather than `storage` events, since per-tab sessions never reach local storage. */
const CHANNEL = 'sign-out';

const tabSession = () => ({
  sessionKey: getSessionKey(),
  memberId: sessionStore()?.getItem(MEMBER_ID),
});

/** Records whose tab this is: one member may have signed in separately in several tabs. */
export const setTabMember = (id: number) => sessionStore()?.setItem(MEMBER_ID, String(id));

/** Tells the other tabs about a sign-out. Call it before the keys are cleared. */
export function announceSignOut() {
  const channel = new BroadcastChannel(CHANNEL);
  channel.postMessage(tabSession());
  channel.close();
}

/** Ends this tab's session on the server without waiting. The request survives a page load. */
export function abandonServerSession() {
  fetch(`${getMainDomain()}/login`, {
    method: 'DELETE',
    keepalive: true,
    headers: {
      ...getAuthHeaders(),
      'Content-Type': 'application/json',
      'X-Requested-With': 'XMLHttpRequest',
    },
    body: JSON.stringify({ no_redirect: '1' }),
  }).catch((error) => console.error('Error Logging out', error));
}

/** Calls `listener` when this tab's member signs out in another tab. Returns the unsubscribe. */
export function onSignOutElsewhere(listener: () => void) {
  const channel = new BroadcastChannel(CHANNEL);
  channel.onmessage = ({ data: ended }: MessageEvent<ReturnType<typeof tabSession>>) => {
    const { sessionKey, memberId } = tabSession();
    if (!sessionKey) return;
    if (sessionKey !== ended.sessionKey) {
      if (!memberId || memberId !== ended.memberId) return;
      abandonServerSession();
    }
    listener();
  };
  return () => channel.close();
}
