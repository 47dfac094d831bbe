import { savedForm } from 'app/_components/Post/PostContext/savedValue';
import type { PostEditorState } from 'app/_components/Post/PostContext/types';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { decodeHTML } from 'lib/decodeHTML';

interface WrittenPost {
  state: PostEditorState;
  saved: KnownPost | null;
}

/**
 * What a new draft takes over from a deleted one. Of the saved field values only texts qualify:
 * the others are in the read format, which the server doesn't accept as input.
 */
export function carriedContent({ state, saved }: WrittenPost) {
  const texts = Object.entries(savedForm(saved)).filter(
    ([, { value }]) => typeof value === 'string',
  );
  return {
    title: state.content?.title ?? decodeHTML(saved?.content?.title ?? ''),
    form: { ...Object.fromEntries(texts), ...state.content?.form },
    // They include the images of the text.
    attachments: state.content?.attachments ?? saved?.content?.attachments ?? [],
    coverAttachmentId: state.content?.coverAttachmentId,
  };
}
