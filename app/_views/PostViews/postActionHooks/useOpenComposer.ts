import type { AddPostType } from 'app/_components/Post/AddPostType';
import type { PreFilledPost } from 'app/_components/Post/PostContext/types';
import { BusMessage, useMessageBus } from 'app/_helpers/MessageBusContext';
import { RightDrawerType, useDrawerContext } from 'app/navigation/DrawerContext';
import { use } from 'react';
import { PostDialogContext } from '../PostDialogContext';

/** Returns a function that opens the composer. A post shown in a dialog gives way to it. */
export function useOpenComposer() {
  const drawers = useDrawerContext();
  const { sendBusMessage } = useMessageBus();
  const closeDialog = use(PostDialogContext);
  return (type: AddPostType, preFilledPost: PreFilledPost) => {
    const drawerProps = { type, preFilledPost };
    const request = { open: true, type: RightDrawerType.addPost, drawerProps };
    if (drawers) drawers.toggleRightDrawer(request)();
    else sendBusMessage({ type: BusMessage.openDrawer, params: request });
    closeDialog?.();
  };
}
