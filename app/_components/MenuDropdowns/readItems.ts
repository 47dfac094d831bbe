import type { MenuListItem } from './MenuList';

interface View {
  user: { id: number; displayName?: string | null };
  sinceEdit: boolean;
}

/** The viewers' names, with a heading above the first view that predates the last edit. */
export function readItems(views: readonly View[], heading: string): MenuListItem[] {
  const firstOutdated = views.findIndex(({ sinceEdit }) => !sinceEdit);
  return views.flatMap(({ user }, index) => {
    const item = { id: user.id, value: user.displayName };
    return index === firstOutdated ? [{ value: heading, disabled: true }, item] : [item];
  });
}
