/*
 * Turns a message's loose fields into a prefilled private post. Text that isn't a string becomes
 * empty, and the body goes through `filterHTML`.
 */
import type { PreFilledPost } from 'app/_components/Post/PostContext/types';
import { filterHTML } from 'lib/storedHTML/filterHTML';
import type { QFrameMessage } from './QFrameAction';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** The prefilled private post that a message asks for. Entries without an id reach nobody. */
export function privatePostOf({ sendingTo, title, body }: QFrameMessage): PreFilledPost {
  // Anything but an array counts as no recipients. A null entry gives `Number(undefined)`, which
  // is NaN and gets filtered out. An id of `'12'` becomes 12, while 0, -3 and 1.5 are dropped.
  const entries: (QFrameMessage | null)[] = Array.isArray(sendingTo) ? sendingTo : [];
  return {
    isWritten: true,
    privatePostRecipients: entries
      .map((entry) => ({
        id: Number(entry?.user_id),
        displayName: textOf(entry?.display_user_name),
        avatarSrc: textOf(entry?.user_avatar_src),
      }))
      .filter(({ id }) => Number.isInteger(id) && id > 0),
    content: {
      title: textOf(title),
      form: { body: { name: 'body', value: filterHTML(textOf(body)) } },
    },
  };
}
