import { RightDrawerType } from 'app/navigation/DrawerContext/RightDrawerType';
import { useToggleRightDrawer } from 'app/navigation/DrawerContext/useToggleRightDrawer';
import { use } from 'react';
import type { AddPostType } from './AddPostType';
import type { PreFilledPost } from './PostContext/types';
import { PostDialogContext } from './PostDialogContext';

/** Returns a function that opens the composer. A post shown in a dialog gives way to it. */
export function useOpenComposer() {
  const toggleRightDrawer = useToggleRightDrawer();
  const closeDialog = use(PostDialogContext);
  return (type: AddPostType, preFilledPost?: PreFilledPost) => {
    const drawerProps = { type, preFilledPost };
    toggleRightDrawer({ open: true, type: RightDrawerType.addPost, drawerProps })();
    closeDialog?.();
  };
}
