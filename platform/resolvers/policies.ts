/*
 * Shows how far a room's members have got with its policies: as a dashboard page, as a mailed
 * table and as one member's list. The queries share one lookup, so the same rule decides in each
 * whose progress is visible. The filters narrow the rows of the dashboard and the report, while
 * the dashboard's totals still cover all visible members.
 */
import type { Context } from '../context';
import type { PolicyDashboardInput } from '../generated/resolvers';
import { found } from '../guards';
import { mailReport } from '../mail';
import { pageOf } from '../paging';
import { plainTitle } from '../posts/plainTitle';
import { isCompleted, typeOf } from '../posts/status';
import { visibleRoom } from '../rooms/roomAccess';
import type { Member } from '../store/members';
import { byDisplayName, nameContains } from '../store/members';
import { isCurrent, maySeePost } from '../store/posts';
import { administersRoom } from '../store/rooms';
import type { Resolvers } from './types';

/** A room's policies, oldest first, and the members whose progress the caller may see. */
function policiesIn(context: Context, roomId: number) {
  const { store, member } = context;
  const room = visibleRoom(context, roomId);
  const policies = store.posts
    .filter((post) => post.roomId === roomId && isCurrent(post) && typeOf(store, post) === 'policy')
    .filter((post) => maySeePost(store, post, member))
    .sort((a, b) => a.publishedAs - b.publishedAs);
  // An admin of the room gets its enabled members, others at most their own entry. A caller who is
  // neither a member nor an admin ends up with an empty list.
  const members = store.members
    .pick([...room.memberIds])
    .filter((user) => !user.disabled && (user.id === member.id || administersRoom(room, member)))
    .sort(byDisplayName);
  const acceptedBy = (user: Member) => policies.filter((post) => isCompleted(store, post, user));
  return { room, policies, members, acceptedBy };
}

/**
 * Both conditions must hold. With 4 policies, 'incomplete' keeps a member who accepted 3 and drops
 * one who accepted 4. In a room without policies 0 < 0 fails, so it lists nobody.
 */
function matching(
  { policies, members, acceptedBy }: ReturnType<typeof policiesIn>,
  { searchValue, completeness }: PolicyDashboardInput,
) {
  return members.filter(
    (user) =>
      nameContains(user, searchValue) &&
      (completeness !== 'incomplete' || acceptedBy(user).length < policies.length),
  );
}

export const policies: Resolvers = {
  Query: {
    getPolicyDashboard: (_, { input }, context) => {
      const all = policiesIn(context, input.roomId);
      const { policies, members, acceptedBy } = all;
      const { rows, cursor } = pageOf(matching(all, input), input);
      const policyCount = policies.length;
      // The length check is needed because `every` is true for an empty list, which would count
      // all policies as completed when there are no members.
      const settled = policies.filter(
        (post) =>
          members.length > 0 && members.every((user) => isCompleted(context.store, post, user)),
      );
      return {
        users: rows.map((user) => ({
          ...user,
          typeSpecificProps: { policyCount, accepted: acceptedBy(user).length },
        })),
        progress: { policyCount, userCount: members.length, totalCompleted: settled.length },
        cursor,
      };
    },

    getPolicyDashboardReport: (_, { input }, context) => {
      const all = policiesIn(context, input.roomId);
      const { room, policies } = all;
      // Cells follow the order of `policies`, as the head does, so the columns line up. Unlike the
      // dashboard, the report is not paged.
      const rows = matching(all, input).map((user) => [
        user.displayName,
        ...policies.map((post) => (isCompleted(context.store, post, user) ? 'Accepted' : 'Open')),
      ]);
      const head = ['Name', ...policies.map(plainTitle)];
      return mailReport(context, input.email ?? '', `Policies of ${room.name}`, [head, ...rows]);
    },

    getUserPolicies: (_, { input: { roomId, userId } }, context) => {
      const { policies, members } = policiesIn(context, roomId);
      // Searches only the members the caller may see, so asking about someone else gives the same
      // error as an unknown id.
      const user = found(
        members.find(({ id }) => id === userId),
        'Member',
      );
      return policies.map((post) => ({
        postId: post.id,
        name: plainTitle(post),
        completed: isCompleted(context.store, post, user),
      }));
    },
  },
};
