import { keepWork } from 'app/_helpers/unsavedWork/keptWork';
import { carriedContent } from './carriedContent';
import { type KeptPost, keptPost } from './keptPost';

/** For text whose post can't be continued: the composer opens with it as a new post. */
export function keepAsNewPost(kept: KeptPost) {
  const { room, folder, form } = kept.saved ?? {};
  const state = {
    ...kept.state,
    roomId: kept.state.roomId ?? room?.id,
    folderId: kept.state.folderId ?? folder?.id,
    formId: kept.state.formId ?? form?.id,
    postId: null,
    content: carriedContent(kept),
  };
  keepWork(keptPost().name, { ...kept, state, saved: null });
}
