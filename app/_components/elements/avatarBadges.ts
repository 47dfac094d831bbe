import type { SvgIcon } from 'app/_components/Icon/svgIcon';

/** A badge as awarded to a member. */
export interface AvatarBadge {
  id: number;
  showInProfile: boolean;
  deleted: boolean;
  badge: {
    name: string;
    description?: string | null;
    iconUrl?: string | null;
    svgIcon?: SvgIcon | null;
    /** May hold `profileHighlight` and `profileHighlightColor`. */
    meta?: unknown;
  };
}

export const visibleBadges = (badges: readonly AvatarBadge[] | null | undefined) =>
  (badges ?? []).filter(({ showInProfile, deleted }) => showInProfile && !deleted);

/** The ring colour set by a member's first visible badge, if any. */
export function profileHighlightColor([first]: readonly AvatarBadge[]) {
  const meta = first?.badge.meta as
    | { profileHighlight?: boolean; profileHighlightColor?: string }
    | null
    | undefined;
  return meta?.profileHighlight ? meta.profileHighlightColor : undefined;
}

const FULL_TURN = 360;
const FIRST_ANGLE = 45;
const WIDEST_STEP = 45;
/** Distance from the centre as a fraction of the avatar's size: just outside its edge. */
const DISTANCE = 0.6;

/** A badge's offset from the avatar's centre, going anti-clockwise from the lower right. */
export function calculatePlotPoint(index: number, total: number, size: number) {
  const step = Math.min(WIDEST_STEP, FULL_TURN / total);
  const angle = ((FIRST_ANGLE - index * step) / FULL_TURN) * 2 * Math.PI;
  const distance = DISTANCE * size;
  return { x: Math.cos(angle) * distance, y: Math.sin(angle) * distance };
}
