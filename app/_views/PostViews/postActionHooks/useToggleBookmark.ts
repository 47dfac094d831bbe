import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useBookmarkPost } from 'app/vantor/hooks/posts/mutations/useBookmarkPost';
import { useUnBookmarkPost } from 'app/vantor/hooks/posts/mutations/useUnBookmarkPost';
import { useRefetchLists } from '../useRefetchLists';

export function useToggleBookmark({ post }: { post: KnownPost }) {
  const { bookmarkPost } = useBookmarkPost({ postId: post.id });
  const { unBookmarkPost } = useUnBookmarkPost({ postId: post.id });
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const refetchLists = useRefetchLists();

  const toggleBookmark = useSingleFlight(async () => {
    const changed = post.bookmarked
      ? (await unBookmarkPost()).data?.unBookmarkPost
      : (await bookmarkPost()).data?.bookmarkPost;
    enqueueSnackbar(translate(changed?.bookmarked ? 'post_bookmarked' : 'post_bookmark_removed'));
    refetchLists('bookmarks');
  });
  return { toggleBookmark };
}
