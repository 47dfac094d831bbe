/*
 * Turns an iframe's message into an open composer: the message's data becomes a prefilled post,
 * which the right drawer receives as its props. The composer type is Private whatever the message
 * holds, and the handler itself sends nothing.
 */
import { AddPostType } from 'app/_components/Post/AddPostType';
import { RightDrawerType } from 'app/navigation/DrawerContext/RightDrawerType';
import { useToggleRightDrawer } from 'app/navigation/DrawerContext/useToggleRightDrawer';
import { useCallback } from 'react';
import { QFrameAction, type QFrameHandler } from './QFrameAction';
import { useQFrame } from './useQFrame';

/** Lets an iframe open the composer on a prefilled private post. */
export function useQFramePrivatePostLoadInMember() {
  const toggleRightDrawer = useToggleRightDrawer();
  const compose = useCallback<QFrameHandler>(
    async ({ e }) => {
      // Lazy-loaded, because it needs the HTML sanitiser.
      const { privatePostOf } = await import('./privatePostOf');
      const drawerProps = { type: AddPostType.Private, preFilledPost: privatePostOf(e.data) };
      // The toggle returns a function, so the second pair of parentheses is what runs it.
      toggleRightDrawer({ open: true, type: RightDrawerType.addPost, drawerProps })();
    },
    [toggleRightDrawer],
  );
  useQFrame(QFrameAction.sendPrivateMessage, compose);
}
