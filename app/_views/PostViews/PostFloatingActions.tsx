import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { lazyOptional } from 'app/_helpers/lazy';
import { styled } from 'lib/styling';
import { Suspense, useState } from 'react';
import { useVisibilityContext } from './ActionButtonsVisibilityContext';

const FloatingButtons = lazyOptional(() => import('./FloatingButtons'));

/** Keeps a post's actions within reach while its header is scrolled out of view. */
export function PostFloatingActions() {
  const { mode, saved } = usePostContextState();
  const visible = useVisibilityContext()?.visible ?? false;
  const [wasVisible, setWasVisible] = useState(false);
  if (visible && !wasVisible) setWasVisible(true);
  if (!saved || saved.archived || mode !== PostMode.view) return null;
  return (
    <Corner inert={!visible}>
      <Suspense>{wasVisible && <FloatingButtons post={saved} />}</Suspense>
    </Corner>
  );
}

const Corner = styled.div`
  position: sticky;
  bottom: 1rem;
  z-index: 2;
  display: flex;
  justify-content: flex-end;
  gap: 0.5rem;
  margin: 1rem 0.75rem 0 auto;
  width: fit-content;
  height: 2.5rem;
  transition:
    opacity 0.3s,
    visibility 0.3s;

  &[inert] {
    opacity: 0;
    visibility: hidden;
  }
`;
