/*
 * Maps a post's status text to an icon and a text colour for the row's footer. Both lookups go
 * through one table, which assigns each listed status an icon and one of three tones; the tone is
 * turned into a colour only when a theme is at hand. The table's keys are the exact server
 * strings, so a change in spelling or case sends a status to the fallback style.
 */
import { faClock } from '@fortawesome/free-regular-svg-icons';
import {
  faCheck,
  faEllipsisH,
  faExclamationCircle,
  faTimes,
} from '@fortawesome/free-solid-svg-icons';
import { iconInStyle } from 'lib/icons/iconStyle';
import type { Theme } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';

/** Post statuses as the server sends them. */
export const PostItemStatus = {
  pending: 'Pending approval',
  incomplete: 'Incomplete',
  completed: 'Completed',
  notstarted: 'Not started',
  inprogress: 'In progress',
  closed: 'Closed',
  attending: 'Attending',
  notattending: 'Not attending',
  noresponse: 'No response',
  unacknowledged: 'Unacknowledged',
  accepted: 'Accepted',
  pocketlisting: 'Pocket Listing',
  /** Client-only: the post is scheduled for later. */
  scheduledDraft: 'scheduledDraft',
} as const;

/** Needs the member's action, is in progress, or is finished. */
type StatusTone = 'open' | 'running' | 'done';

interface StatusStyle {
  tone: StatusTone;
  icon: ReturnType<typeof iconInStyle> | null;
}

const check = iconInStyle('regular', faCheck);
const cross = iconInStyle('regular', faTimes);
const ellipsis = iconInStyle('regular', faEllipsisH);
const exclamation = iconInStyle('regular', faExclamationCircle);

/**
 * Statuses without an entry, such as noresponse and unacknowledged, get the fallback. A null icon
 * is a deliberate "no icon" and differs from a missing entry.
 */
const statusStyles: Record<string, StatusStyle> = {
  [PostItemStatus.pending]: { tone: 'running', icon: ellipsis },
  [PostItemStatus.incomplete]: { tone: 'open', icon: exclamation },
  [PostItemStatus.completed]: { tone: 'done', icon: check },
  [PostItemStatus.notstarted]: { tone: 'open', icon: exclamation },
  [PostItemStatus.inprogress]: { tone: 'running', icon: ellipsis },
  [PostItemStatus.closed]: { tone: 'done', icon: check },
  [PostItemStatus.attending]: { tone: 'running', icon: check },
  [PostItemStatus.notattending]: { tone: 'done', icon: cross },
  [PostItemStatus.accepted]: { tone: 'done', icon: check },
  [PostItemStatus.pocketlisting]: { tone: 'running', icon: null },
  [PostItemStatus.scheduledDraft]: { tone: 'open', icon: faClock },
};

/** Unknown statuses get the "needs action" style. */
const unknown: StatusStyle = { tone: 'open', icon: ellipsis };

/**
 * The fallback replaces a whole missing style, not a null icon inside one, so a pocket listing
 * keeps its lack of an icon.
 */
const styleOf = (status = '') => statusStyles[status] ?? unknown;

export const getStatusIcon = (status?: string) => styleOf(status).icon;

/** The text colour of a status on the row's grey footer. */
export function getColorByStatus(status: string | undefined, { color }: Theme) {
  // "Completed" has the tone done, so it starts from neutral 400, which readableOn adapts to the
  // neutral 50 background. "Incomplete" is open and starts from the primary colour instead.
  // Running statuses use neutral 600 as it is.
  const { tone } = styleOf(status);
  if (tone === 'running') return color.neutral[600];
  return readableOn(color.neutral[50], tone === 'open' ? color.primary : color.neutral[400]);
}
