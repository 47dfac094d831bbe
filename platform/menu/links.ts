/*
 * Builds the links that one member may use, as a map from item id to the item for clients and the
 * link's default group. linksOf gathers them from two page tables, the rooms, the plugins and the
 * collections, and brings them all into one shape through `link`. Groups aren't made here: `home`
 * merely names one, and menuOf puts a link there when no stored list places it.
 */
import { roomKey } from '../inbox/counts';
import type { Phrases } from '../phrases';
import type { en } from '../phrases/en';
import type { Store } from '../store';
import type { SvgIcon } from '../store/badges';
import { type Collection, collectionHref, isShownTo } from '../store/collections';
import { isAdministrator, type Member } from '../store/members';
import { isOffered, type Plugin } from '../store/plugins';
import { isChat, type Room, roomNameFor, roomsOf } from '../store/rooms';

/** A menu item as sent to clients. */
export interface MenuItem {
  /**
   * Groups and links share one set of ids, because menuOf merges both into one record. On a clash
   * the link would replace the group.
   */
  id: string;
  __typename: 'Category' | 'Link' | 'landingZone';
  value: string;
  /**
   * Fields that differ by kind, such as `href` for a link or `children` for a group. They are
   * unknown to the compiler, so narrow them before use.
   */
  [more: string]: unknown;
}

export interface MenuLink {
  item: MenuItem;
  /** The link's default group, until an administrator moves it. */
  home: string;
}

const everybody = () => true;
const isSuper = ({ adminLevel }: Member) => adminLevel === 'super';

/**
 * The phrase must be a key of the English phrases, so a misspelt one fails to compile.
 */
type Page = [
  id: string,
  phrase: keyof typeof en,
  href: string,
  icon: string,
  isFor: (member: Member) => boolean,
];

/** Screens linked from the menu. The first three ids are also keys of the unread counts. */
const PAGES: Page[] = [
  ['qh', 'menu_home', '/', 'faHome', everybody],
  ['qnf', 'notifications', '/notifications', 'faBell', everybody],
  ['qpp', 'menu_private_posts', '/private_posts', 'faEnvelope', everybody],
  ['bookmarks', 'menu_bookmarks', '/bookmarks/0/posts', 'faBookmark', everybody],
  ['featured', 'menu_featured_posts', '/featured_posts', 'faStar', everybody],
  ['drafts', 'menu_drafts', '/posts?status=draft', 'faPencil', everybody],
  ['scheduled', 'menu_scheduled_posts', '/scheduled', 'faClock', everybody],
  ['calendar', 'menu_calendar', '/calendar', 'faCalendarAlt', everybody],
  ['tasks', 'menu_tasks', '/tasks', 'faCheckSquare', everybody],
  ['mytraining', 'menu_my_training', '/mytraining', 'faGraduationCap', everybody],
];

const ADMINISTRATION: Page[] = [
  ['membermanagement', 'menu_members', '/membermanagement', 'faUsers', isAdministrator],
  ['branding', 'menu_branding', '/branding', 'faPalette', isAdministrator],
  ['forms', 'menu_forms', '/forms', 'faClipboardList', isAdministrator],
  ['plugins', 'menu_plugins', '/plugin-manager', 'faPuzzlePiece', isAdministrator],
  ['badges', 'menu_badges', '/badges', 'faAward', isAdministrator],
  ['newsletter', 'menu_newsletters', '/newsletter', 'faNewspaper', isAdministrator],
  ['collections', 'menu_collections', '/collections', 'faFolder', isAdministrator],
  ['analytics', 'menu_analytics', '/engagementanalytics', 'faChartBar', isAdministrator],
  ['training', 'training_dashboard', '/training', 'faGraduationCap', isAdministrator],
  ['auditlog', 'menu_audit_log', '/auditlog', 'faHistory', isSuper],
  ['languages', 'menu_languages', '/languages', 'faLanguage', isSuper],
];

/** Every link that the member may use, by id. */
export function linksOf(store: Store, member: Member, phrases: Phrases): Map<string, MenuLink> {
  // Keeps the order of the table. A page whose phrase is missing shows the phrase id instead of an
  // empty title.
  const pages = (all: Page[], home: string) =>
    all
      .filter(([, , , , isFor]) => isFor(member))
      .map(([id, phrase, href, icon]) => ({
        home,
        item: link(id, phrases[phrase] ?? phrase, href, 'default', { svgIcon: glyph(icon) }),
      }));
  // The test on the type matters to pluginLink, which casts the options to those of a MenuLink
  // without checking them.
  const plugins = store.plugins.filter(
    (plugin) => plugin.type === 'MenuLink' && isOffered(plugin, member),
  );
  // This order is visible: childrenByGroup appends unplaced links to their home group in the order
  // given here. Rooms are sorted after the mapping, because a chat's name depends on the member.
  // Plugins come before collections in linksSection, which they share.
  const links = [
    ...pages(PAGES, 'startPages'),
    ...roomsOf(store, member)
      .map((room) => roomLink(store, room, member))
      .sort((a, b) => a.item.value.localeCompare(b.item.value)),
    ...plugins.map(pluginLink),
    ...store.collections.filter((one) => isShownTo(one, member)).map(collectionLink),
    ...pages(ADMINISTRATION, 'administrationSection'),
  ];
  // If two links had the same id, the later one would win but take the earlier one's position.
  return new Map(links.map((one) => [one.item.id, one]));
}

/**
 * `more` is spread last, so a field in it would override one of the same name set here.
 */
const link = (
  id: string,
  value: string,
  href: string,
  linkFormType: string,
  more: Record<string, unknown>,
): MenuItem => ({ id, __typename: 'Link', value, href, linkFormType, ...more });

/** An icon with no colours of its own, so it inherits the menu's. */
const glyph = (name: string): SvgIcon => ({
  name,
  color: '',
  secondaryColor: '',
  backgroundColor: '',
  spin: false,
  type: 'solid',
});

/**
 * Default groups by room type. A type without an entry falls back to roomsSection in roomLink.
 */
const CHAT_HOMES: Record<string, string> = {
  chat: 'chatsSection',
  directMessage: 'directMessagesSection',
};

/**
 * A room keeps its stored name, while a chat is named for the member who looks at it. The id comes
 * from roomKey in both cases, so stored menu lists needn't know which of the two it is.
 */
function roomLink(store: Store, room: Room, member: Member): MenuLink {
  const { id, name, type, iconUrl, svgIcon } = room;
  const home = CHAT_HOMES[type] ?? 'roomsSection';
  if (!isChat(room)) {
    return { home, item: link(roomKey(id), name, `/rooms/${id}`, 'room', { iconUrl, svgIcon }) };
  }
  // A direct message between two members shows the other member's name and avatar.
  const others = store.members.pick([...room.memberIds]).filter((one) => one !== member);
  const isDirect = type === 'directMessage';
  const value = roomNameFor(store, room, member);
  // `others` leaves out the member, so a length of 1 means a conversation of two. With two others,
  // or one without an avatar, the chat's own icon is used, and faComments if it has no svgIcon.
  const avatar = isDirect && others.length === 1 ? others[0]?.avatarSrc : undefined;
  const icon = avatar ? { iconUrl: avatar } : { iconUrl, svgIcon: svgIcon ?? glyph('faComments') };
  return { home, item: link(roomKey(id), value, `/rooms/${id}/chat`, 'chat', icon) };
}

function collectionLink(collection: Collection): MenuLink {
  const { id, value, iconUrl, svgIcon } = collection;
  // The folder is drawn only if the collection has neither an icon nor an image. With an image
  // alone, svgIcon is null.
  const icon = { iconUrl, svgIcon: svgIcon ?? (iconUrl ? null : glyph('faFolder')) };
  return {
    home: 'linksSection',
    item: link(`collection${id}`, value, collectionHref(collection), 'collection', icon),
  };
}

/**
 * The prefix keeps plugin 7 (`plugin7`) apart from collection 7 (`collection7`) in the one map
 * that linksOf returns.
 */
export const pluginKey = ({ id }: Plugin) => `plugin${id}`;

/** The options of a MenuLink plugin that the menu uses. */
interface LinkOptions {
  /** Stored unchecked, and one link must not break everybody's menu. */
  routeAlias?: unknown;
  desktopOnly?: boolean;
  iconUrl?: string | null;
  svgIcon?: SvgIcon | null;
}

function pluginLink(plugin: Plugin): MenuLink {
  const { label, options } = plugin;
  const { routeAlias, desktopOnly = false, iconUrl, svgIcon } = options as LinkOptions;
  const icon = { iconUrl, svgIcon: svgIcon ?? (iconUrl ? null : glyph('faLink')) };
  // Leading slashes go because the href adds one: `/created/miniapp-5` and `created/miniapp-5`
  // both end as `/created/miniapp-5`. Anything but a string leads to `/`, since calling `replace`
  // on it would throw and take the whole menu down.
  const path = typeof routeAlias === 'string' ? routeAlias.replace(/^\/+/, '') : '';
  return {
    home: 'linksSection',
    item: link(pluginKey(plugin), label, `/${path}`, 'plugin', {
      desktopOnly,
      ...icon,
    }),
  };
}
