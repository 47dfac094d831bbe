import type { Context } from '../context';
import { plainText } from '../plainText';
import { localeOf } from '../store/organisation';
import { maySeePost } from '../store/posts';
import { activityIn, countMembers, ranked } from './activity';
import { dailySeries, type Period } from './period';

const MOST_ACTIVE = 10;

const iconOf = (options: unknown) =>
  Object(options) as { iconUrl?: string | null; svgIcon?: { name: string } | null };

/**
 * The whole organisation's figures. A member counts as logged in after opening the app, and as
 * active after opening or writing something in it. The lists hold only what the caller may read.
 */
export function appAnalytics({ store, member }: Context, period: Period) {
  const activity = activityIn(store, period, () => true);
  const { visits, newPosts, newComments } = activity;
  const written = [...newPosts, ...newComments].map(({ authorId, createdTimestamp }) => ({
    memberId: authorId,
    at: createdTimestamp,
  }));
  const active = [...visits.filter(({ kind }) => kind !== 'app'), ...written];
  const loggedIn = [...visits, ...written];
  const daily = (events: typeof written) =>
    dailySeries(period, events, countMembers, localeOf(store, member.language));

  const visitors = countMembers(visits);
  const onDesktop = countMembers(visits.filter(({ device }) => device === 'desktop'));
  const onMobile = countMembers(visits.filter(({ device }) => device !== 'desktop'));

  const views = activity.postViews.flatMap(({ targetId, memberId }) => {
    const post = store.posts.get(targetId);
    return post?.roomId && maySeePost(store, post, member) ? { post, memberId } : [];
  });

  return {
    activeUsersCount: countMembers(active),
    loggedInUsersCount: countMembers(loggedIn),
    contentCreatorsCount: countMembers(written),
    dailyActivity: {
      activeUsers: daily(active),
      loggedInUsers: daily(loggedIn),
      contentCreators: daily(written),
    },
    uniqueDesktopCounts: { users: onDesktop, desktopOnly: visitors - onMobile },
    uniqueMobileCounts: { users: onMobile, mobileOnly: visitors - onDesktop },
    activePosts: ranked(views, ({ post }) => post)
      .slice(0, MOST_ACTIVE)
      .map(([post, { length }]) => ({
        post,
        views: length,
        commentCount: newComments.filter(({ postId }) => postId === post.id).length,
      })),
    activeRooms: ranked(views, ({ post }) => store.rooms.get(post.roomId ?? 0))
      .slice(0, MOST_ACTIVE)
      .flatMap(([room, ofRoom]) => {
        if (!room) return [];
        const postCount = newPosts.filter(({ roomId }) => roomId === room.id).length;
        return { room, views: ofRoom.length, uniqueViews: countMembers(ofRoom), postCount };
      }),
    activePlugins: ranked(activity.visitsTo('plugin'), ({ targetId }) =>
      store.plugins.get(targetId),
    )
      .flatMap(([plugin, { length }]) => {
        if (!plugin || plugin.deleted) return [];
        const { iconUrl, svgIcon } = iconOf(plugin.options);
        const { id, label: value } = plugin;
        return { plugin: { id, value, iconUrl, iconName: svgIcon?.name }, views: length };
      })
      .slice(0, MOST_ACTIVE),
  };
}

/** The figures as the rows of a CSV, one table below the other. */
export function engagementReport(figures: ReturnType<typeof appAnalytics>): unknown[][] {
  const { activeUsers, loggedInUsers, contentCreators } = figures.dailyActivity;
  const { uniqueDesktopCounts: desktop, uniqueMobileCounts: mobile } = figures;
  return [
    ['Day', 'Active users', 'Logged in', 'Content creators'],
    ...activeUsers.categories.map((day, index) => [
      day,
      ...[activeUsers, loggedInUsers, contentCreators].map(({ values }) => values[index]),
    ]),
    ['Period', figures.activeUsersCount, figures.loggedInUsersCount, figures.contentCreatorsCount],
    [],
    ['Desktop users', 'Desktop only', 'Mobile users', 'Mobile only'],
    [desktop.users, desktop.desktopOnly, mobile.users, mobile.mobileOnly],
    [],
    ['Room', 'Views', 'Posts'],
    ...figures.activeRooms.map(({ room, views, postCount }) => [room.name, views, postCount]),
    [],
    ['Post', 'Views', 'Comments'],
    ...figures.activePosts.map(({ post, views, commentCount }) => [
      plainText(post.title),
      views,
      commentCount,
    ]),
    [],
    ['Plugin', 'Views'],
    ...figures.activePlugins.map(({ plugin, views }) => [plugin.value, views]),
  ];
}
