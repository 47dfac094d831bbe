import { keepAlso } from 'app/_helpers/unsavedWork/keptWork';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { carriedContent, carriedPicks } from './carriedContent';
import { type KeptPost, keptPost } from './keptPost';
import { DEFAULT_INITIAL_STATE, EventEditMode } from './types';

/**
 * For a toast that says where a text has gone, until the composer has it. On a phone it would cover
 * the button that it names.
 */
export const TEXT_IS_KEPT = {
  key: 'text-is-kept',
  persist: true,
  anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
} as const;

/** For text whose post can't be continued: the composer opens with it as a new post. */
export function keepAsNewPost(kept: KeptPost) {
  const { room, folder, form } = kept.saved ?? {};
  const written = { ...kept, form: kept.state.form };
  const state = {
    ...kept.state,
    roomId: kept.state.roomId ?? room?.id,
    folderId: kept.state.folderId ?? folder?.id,
    formId: kept.state.formId ?? form?.id,
    postId: null,
    unanswered: [],
    content: carriedContent(written),
    picks: carriedPicks(written),
  };
  keepAlso(keptPost().name, { ...kept, state, saved: null });
}

interface Text {
  /** HTML. */
  body: string;
  attachments?: Attachment[];
}

/**
 * For a comment or message whose place is gone: the composer opens with it as a private post, which
 * needs no room.
 */
export const keepTextAsNewPost = ({ body, attachments = [] }: Text) =>
  keepAlso(keptPost().name, {
    state: { ...DEFAULT_INITIAL_STATE, content: { form: { body: { value: body } }, attachments } },
    saved: null,
    isPrivate: true,
    eventEditMode: EventEditMode.only_one,
  });
