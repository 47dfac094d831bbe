/*
 * Works out one member's menu from the shared groups and order, the links that linksOf grants, and
 * the member's own choices. childrenByGroup fills the groups first, then the member's favourites
 * go in, and at the end ids that mean nothing to this member are dropped from the lists.
 */
import { phrasesFor } from '../phrases';
import type { Store } from '../store';
import { choicesOf } from '../store/choices';
import type { Member } from '../store/members';
import type { Menu, MenuGroup } from '../store/menu';
import { linksOf, type MenuItem, type MenuLink } from './links';

export interface MemberMenu {
  /** Ids at the top level. */
  order: string[];
  menuItems: Record<string, MenuItem>;
}

/** The shared menu with this member's links, favourites and open categories applied. */
export function menuOf(store: Store, member: Member): MemberMenu {
  const { menu } = store;
  const phrases = phrasesFor(store, member.language);
  const links = linksOf(store, member, phrases);
  const { favorites, openCategories } = choicesOf(store, member.id);
  const children = childrenByGroup(menu, links);
  // Set after childrenByGroup, so that a favourite doesn't count as placed and its link still
  // appears in a regular category.
  children.set('favoritesSection', favorites);
  // Stored lists are shared by all members, so they can name rooms for which this member has no
  // link.
  const isThere = (id: string) => links.has(id) || menu.groups.has(id);

  const groups = [...menu.groups.values()].map((group) => ({
    ...describe(group, member),
    value: phrases[group.title] ?? group.title,
    children: (children.get(group.id) ?? []).filter(isThere),
    expand: openCategories.get(group.id) ?? group.expand,
  }));
  const items = [...groups, ...[...links.values()].map(({ item }) => item)];
  return {
    order: menu.order.filter(isThere),
    menuItems: Object.fromEntries(items.map((item) => [item.id, item])),
  };
}

function describe({ id, kind, creates, alwaysVisible, fixed }: MenuGroup, { external }: Member) {
  return {
    id,
    __typename: kind,
    allowCreate: !!creates && !external,
    creationType: creates ?? 'room',
    alwaysVisible: !!alwaysVisible,
    immutable: !!fixed,
    nestable: !fixed,
    visible: true,
  };
}

/** Each group's children: those set by administrators, then links that default to the group. */
function childrenByGroup(menu: Menu, links: Map<string, MenuLink>): Map<string, string[]> {
  // Each list is copied because links are pushed onto it below. Pushing onto the stored arrays
  // would pin one member's links for everyone.
  const children = new Map([...menu.groups].map(([id, group]) => [id, [...group.children]]));
  const placed = new Set([...menu.order, ...[...children.values()].flat()]);
  for (const [id, { home }] of links) {
    if (!placed.has(id)) children.get(home)?.push(id);
  }
  return children;
}
