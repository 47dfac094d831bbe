import { managementTabs } from '../app/_views/MemberManagementView/tabs';
import { dashboardPageMap } from '../app/_views/RoomViews/DashbboardPages/dashboardPageMap';
import { routes } from '../app/navigation/routes';
import { canAccess } from '../app/navigation/routing/RouteAccessLevel';
import { routeSwitch } from '../app/navigation/routing/routeSwitch';
import type { PlatformControl } from '../platform/server';

export const MEMBER = { isAppAdmin: false, isSuperAdmin: false };
export const ADMINISTRATOR = { isAppAdmin: true, isSuperAdmin: true };

interface Visitor {
  username: string;
  rights: typeof MEMBER;
}

/** A room for each of the pages that rooms can have. */
export const roomsWithPage: Record<string, string> = {
  details: 'Lakeside news',
  analytics: 'Lakeside news',
  events: 'Events & outings',
  helpdesk: 'IT help',
  policy: 'Health & safety',
  training: 'The tea school',
  tasks: 'Upper gardens',
};

type Path = (typeof routes)[keyof typeof routes];
type PathWithParams = Extract<Path, `${string}:${string}`>;
/** The sign-in of a plugin's server, which is no screen of the route table. */
type Elsewhere = typeof routes.pluginLoginRedirect;

/** A URL for each path with parameters. It doesn't compile while a new path has none. */
function examplesFor(username: string, control: PlatformControl) {
  const self = control.colleague(username);
  const room = control.room('The tea school').id;
  const publish = () =>
    control.colleague('ada').publishPost({
      room: 'The tea school',
      title: 'Kettles',
      text: '<p>Descale them on Fridays.</p>',
      form: { alt_post_id: { value: 'kettles' } },
    });
  const post = publish().id;
  const archived = Object.assign(publish(), { archived: true }).id;
  const featured = Object.assign(publish(), { featured: true }).id;
  const letter = self.publishPost({ title: 'Tea?', text: '<p>At four.</p>', recipientIds: [2] });
  const scheduled = Object.assign(self.publishPost({ room: 'Ideas', title: 'Later' }), {
    status: 'scheduled',
    scheduledTime: Math.round(Date.now() / 1000) + 86_400,
  }).id;
  const chat = control.room('Early shift');
  chat.memberIds.add(letter.authorId);

  return {
    [routes.profile]: '/members/8/profile',
    [routes.chatRoom]: `/rooms/${chat.id}/chat`,
    [routes.editForm]: '/forms/4',
    [routes.homePost]: `/home/posts/${post}`,
    [routes.post]: `/posts/${post}`,
    [routes.notificationsPost]: `/notifications/posts/${post}`,
    [routes.room]: `/rooms/${room}`,
    [routes.roomPost]: `/rooms/${room}/posts/${post}`,
    [routes.roomMembers]: `/rooms/${room}/members`,
    [routes.roomMember]: `/rooms/${room}/members/8`,
    [routes.roomArchived]: `/rooms/${room}/archived`,
    [routes.roomArchivedPost]: `/rooms/${room}/archived/${archived}`,
    [routes.roomEditor]: `/rooms/${room}/edit`,
    [routes.bookmarkPost]: `/bookmarks/0/posts/${post}`,
    [routes.featurePost]: `/featured_posts/${featured}`,
    [routes.privatePost]: `/private_posts/${letter.id}`,
    [routes.searchPost]: `/search/posts/${post}`,
    [routes.searchMember]: '/search/members/8',
    [routes.collection]: '/collection/handbook',
    [routes.prerequisites]: '/prerequisites/kettles',
    [routes.prerequisitesPosts]: '/prerequisites/kettles/posts',
    [routes.prerequisitesPost]: `/prerequisites/kettles/posts/${post}`,
    [routes.scheduledPost]: `/scheduled/${scheduled}`,
  } satisfies Record<Exclude<PathWithParams, Elsewhere>, string>;
}

/** Every URL that is open to the member: the route table's, and those of tabs and rooms' pages. */
export function urlsFor({ username, rights }: Visitor, control: PlatformControl) {
  const examples: Record<string, string> = examplesFor(username, control);
  const urlOf = (path: string) => {
    const url = path.includes(':') ? examples[path] : path;
    if (!url) throw new Error(`The path ${path} needs an example`);
    return url;
  };
  return [
    ...routeSwitch
      .flatMap((route) => ('path' in route && canAccess(rights, route.acl) ? route.path : []))
      .map(urlOf),
    ...[routes.roomMembers, routes.roomEditor].map(urlOf),
    ...[...dashboardPageMap.keys()].map(
      (page) => `/rooms/${control.room(roomsWithPage[page] ?? page).id}?page=${page}`,
    ),
    ...managementTabs
      .filter(({ isForAdministrators }) => rights.isAppAdmin || !isForAdministrators)
      .map(({ hash }) => `${routes.memberManagement}#${hash}`),
  ];
}
