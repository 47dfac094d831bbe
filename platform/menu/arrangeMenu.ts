import { isDeepStrictEqual } from 'node:util';
import type { Actor } from '../context';
import { badInput } from '../guards';
import type { MenuGroup } from '../store/menu';
import { menuOf } from './menuOf';

/** The menu editor's payload: positions and titles of the items visible to the editing member. */
export interface Arrangement {
  order: string[];
  /** The children of each category. */
  parents: Record<string, string[]>;
  extend: Record<string, { title: string; expand: boolean }>;
}

/** Saves the menu layout for everyone. Items the editing member can't see keep their position. */
export function arrangeMenu({ store, member }: Actor, arrangement: Arrangement): void {
  const { menu } = store;
  const { order, extend } = arrangement;
  // Favourites are per member, and their links also appear in a regular category.
  const { favoritesSection: _, ...parents } = arrangement.parents;
  const { order: shownOrder, menuItems: shown } = menuOf(store, member);
  const placed = new Set([...order, ...Object.values(parents).flat()]);
  const isUnseen = (id: string) => !shown[id] && !placed.has(id);
  // An unchanged list stays as stored. Storing it would pin the links that only default to it,
  // which reorders them for members who see other links.
  const merge = (stored: string[], seen: unknown, sent: string[]) =>
    isDeepStrictEqual(seen, sent) ? stored : withUnseen(sent, stored, isUnseen);

  const groups = new Map<string, MenuGroup>();
  for (const group of menu.groups.values()) {
    const { id, kind, fixed, children } = group;
    if (kind === 'landingZone') {
      groups.set(id, { ...group, children: children.filter((child) => !placed.has(child)) });
    } else if (fixed || extend[id]) {
      groups.set(id, {
        ...group,
        children: merge(children, shown[id]?.children, parents[id] ?? []),
      });
    }
  }
  for (const [id, { title, expand }] of Object.entries(extend)) {
    const group = groups.get(id) ?? newGroup(id, parents[id]);
    // An unchanged title stays a phrase id, so it is still translated for other members.
    const isRenamed = !group.fixed && title !== shown[id]?.value;
    // The editor echoes the member's own open state, which must not become everyone's default.
    const isToggled = expand !== shown[id]?.expand;
    groups.set(id, { ...group, ...(isToggled && { expand }), ...(isRenamed && { title }) });
  }

  const left = [...groups.keys()].filter((id) => !placed.has(id));
  rejectCycles(groups);
  menu.groups = groups;
  menu.order = [...new Set([...merge(menu.order, shownOrder, order), ...left])];
}

/** The sent ids, with each unseen stored id put back after its nearest remaining predecessor. */
function withUnseen(sent: string[], stored: string[], isUnseen: (id: string) => boolean) {
  const ids = [...sent];
  let position = 0;
  for (const id of stored) {
    if (isUnseen(id)) ids.splice(position, 0, id);
    if (ids.includes(id)) position = ids.indexOf(id) + 1;
  }
  return ids;
}

const newGroup = (id: string, children: string[] = []): MenuGroup => ({
  id,
  kind: 'Category',
  title: '',
  children,
  expand: true,
  creates: 'room',
});

/** A category nested inside itself would send clients into an infinite loop. */
function rejectCycles(groups: Map<string, MenuGroup>): void {
  const visit = (id: string, above: string[]) => {
    if (above.includes(id)) throw badInput('A category cannot hold itself');
    for (const child of groups.get(id)?.children ?? []) visit(child, [...above, id]);
  };
  for (const id of groups.keys()) visit(id, []);
}
