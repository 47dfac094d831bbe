import { wouldGainRights } from '../members/accountAccess';
import { checkOut } from '../presence';
import type { Store } from '../store';
import { isAdministrator, type Member } from '../store/members';
import { route, signedIn } from './route';
import { Reply } from './send';
import { keysFor } from './sessionKeys';

/** Sign-out, and acting as another member. */
export const sessionRoutes = [
  // Succeeds for an invalid session too; otherwise the client could never sign out of it.
  route('DELETE /login', ({ store, caller }) => {
    if (caller) {
      checkOut(caller);
      store.sessions.end(caller.session);
    }
    return { success: true };
  }),

  route(
    'GET /su/:id/sessions/0.json',
    signedIn(({ store, params }, { session, member }) => {
      // If already acting as a member, switch on behalf of the original administrator.
      const original = session.original ?? session;
      const administrator = store.members.get(original.memberId) ?? member;
      const target = store.members.get(Number(params.id));
      if (!target || target.disabled || !mayActAs(store, administrator, target)) {
        return new Reply(403, { error: 'You may not act as this member' });
      }
      return {
        ...keysFor(store.sessions.start(target.id, original)),
        original_session_key: original.sessionKey,
        original_shared_key: original.sharedKey,
        original_user_id: original.memberId,
      };
    }),
  ),

  route(
    'GET /exit/1/sessions/0.json',
    signedIn(({ store, query }, { session }) => {
      const original = store.sessions.find(
        query.get('original_session_key'),
        query.get('original_shared_key'),
      );
      if (!original || session.original !== original) {
        return new Reply(403, { error: 'This is not your own session' });
      }
      store.sessions.end(session);
      return keysFor(original);
    }),
  ),
];

/** Administrators may act as anybody without more rights; members, as the accounts they manage. */
function mayActAs(store: Store, administrator: Member, target: Member): boolean {
  if (administrator.managedMemberIds.includes(target.id)) return true;
  return isAdministrator(administrator) && !wouldGainRights(store, administrator, target);
}
