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

/** How far a post's matter has come, in the server's words. */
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
  unacklowledged: 'Unacknowledged',
  accepted: 'Accepted',
  pocketlisting: 'Pocket Listing',
  /** Of this client: the post waits for its time. */
  scheduledDraft: 'scheduledDraft',
} as const;

/** Asks something of the member, is on its way, or is done with. */
type StatusTone = 'open' | 'running' | 'done';

interface StatusLook {
  tone: StatusTone;
  icon: ReturnType<typeof iconInStyle> | null;
}

const check = iconInStyle('regular', faCheck);
const cross = iconInStyle('regular', faTimes);
const ellipsis = iconInStyle('regular', faEllipsisH);
const exclamation = iconInStyle('regular', faExclamationCircle);

const looks: Record<string, StatusLook> = {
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

/** Statuses that this client does not know ask for a look. */
const unknown: StatusLook = { tone: 'open', icon: ellipsis };

const lookOf = (status = '') => looks[status] ?? unknown;

export const getStatusIcon = (status?: string) => lookOf(status).icon;

/** The colour of a status on the grey band below its row. */
export function getColorByStatus(status: string | undefined, { color }: Theme) {
  const { tone } = lookOf(status);
  if (tone === 'running') return color.neutral[600];
  return readableOn(color.neutral[50], tone === 'open' ? color.primary : color.neutral[400]);
}
