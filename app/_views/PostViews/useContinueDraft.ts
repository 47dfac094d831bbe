import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { RightDrawerType } from 'app/navigation/DrawerContext/RightDrawerType';

/** Returns a function that opens the enclosing draft in the composer, which alone can publish it. */
export function useContinueDraft() {
  const { saved } = usePostContextState();
  const drawer = useDrawerContext();
  const drawerProps = { postId: saved?.id ?? 0 };
  return drawer?.toggleRightDrawer({ open: true, type: RightDrawerType.draftPost, drawerProps });
}
