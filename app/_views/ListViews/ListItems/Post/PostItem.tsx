import { useModal } from 'app/_components/Modals/ModalContext';
import { history, useHistory } from 'app/_helpers/history';
import { useLocalReadPostContext } from 'app/navigation/contexts/LocalReadPostContext';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { RightDrawerType } from 'app/navigation/DrawerContext/RightDrawerType';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import type { ListedPost } from 'app/vantor/hooks/posts/ListedPost';
import { usePostPublishedSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedSubscription';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { type MouseEvent, memo } from 'react';
import { PostRow } from './PostRow';
import { postPath } from './postPath';

/** Its author may publish or delete a draft on another device. */
function DraftUpdates({ postId }: { postId: number }) {
  usePostPublishedSubscription({ postId });
  return null;
}

interface PostItemProps extends ListedPost {
  clickable?: boolean;
}

/** A post in a list. Clicking opens it beside the list, or in the drawer if it is a draft. */
export const PostItem = memo(({ clickable = true, ...post }: PostItemProps) => {
  const { id, draft, lastCommentTimestamp } = post;
  const { location } = useHistory();
  const params = useRouteParams();
  const readPosts = useLocalReadPostContext();
  const drawer = useDrawerContext();
  const { closeModal } = useModal();

  const selected = parseId(params.postId ?? '') === id;
  const href = draft ? undefined : postPath(id, { ...location, params });

  const open = (event: MouseEvent) => {
    readPosts?.addReadPostId(id, lastCommentTimestamp);
    if (!href) {
      const request = { open: true, type: RightDrawerType.draftPost, drawerProps: { postId: id } };
      drawer?.toggleRightDrawer(request)(event);
      return;
    }
    // On a slow device the rendered location may lack a filter that was just typed.
    const current = history.location;
    void history.push(
      current.pathname === location.pathname ? postPath(id, { ...current, params }) : href,
    );
    // The row may be inside a dialog.
    closeModal();
  };
  return (
    <ListItem clickable={clickable} selected={selected} onClick={open}>
      {draft && <DraftUpdates postId={id} />}
      <PostRow
        {...post}
        read={post.read || Boolean(readPosts?.isPostRead(id, lastCommentTimestamp))}
        selected={selected}
        clickable={clickable}
        href={href}
      />
    </ListItem>
  );
});
