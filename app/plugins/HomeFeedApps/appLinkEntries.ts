import type { MenuItem } from 'app/vantor/hooks/menu/MyMenu';
import type { PluginOptions } from 'app/vantor/hooks/plugins/query/PluginOptions';
import type { AppLinkEntry } from 'app/vantor/hooks/plugins/query/usePersonalHomefeedApps';

export interface ResolvedLink extends MenuItem {
  locked?: boolean;
  adminLocked?: boolean;
}

type LinksById = Partial<Record<string, MenuItem>>;

/** The links that an administrator has chosen. A new plugin's options are an empty object. */
export const offeredLinks = (options?: PluginOptions<'HomeFeedApps'> | null) =>
  Array.isArray(options) ? options.filter((entry) => !!entry) : [];

/** The id of the menu item that an entry refers to. */
export const keyOf = ({ t, id }: AppLinkEntry) => (t === 'room' ? `l${id}` : String(id));

/** The entries' menu links, without those that the member's menu lacks. */
export const resolveLinks = (entries: AppLinkEntry[], menu: LinksById): ResolvedLink[] =>
  entries.flatMap((entry) => {
    const link = menu[keyOf(entry)];
    return link ? [{ ...link, locked: entry.locked, adminLocked: entry.adminLocked }] : [];
  });

/** The entries for a new selection. Those that the picker couldn't show keep their place. */
export function withSelection(entries: AppLinkEntry[], selection: ResolvedLink[], menu: LinksById) {
  const next = selection.map(({ id, locked = false }): AppLinkEntry => ({ t: 'link', id, locked }));
  for (const [index, entry] of entries.entries()) {
    if (!menu[keyOf(entry)]) next.splice(index, 0, entry);
  }
  return next;
}

/** A changed list in which the entries that were stored before keep all their fields. */
export const keepStoredFields = (next: AppLinkEntry[], stored: AppLinkEntry[]) =>
  next.map((entry) => ({ ...entry, ...stored.find((old) => keyOf(old) === keyOf(entry)) }));

/** Locks or unlocks a link for the members. Links are locked by default. */
export const toggleAdminLock = (entries: AppLinkEntry[], linkId: string) =>
  entries.map((entry) =>
    keyOf(entry) === linkId ? { ...entry, adminLocked: entry.adminLocked === false } : entry,
  );
