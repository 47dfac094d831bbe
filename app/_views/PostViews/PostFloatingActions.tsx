import { DockedBar } from 'app/_components/DockedBar';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { lazyOptional } from 'app/_helpers/lazy';
import { styled } from 'lib/styling';
import { pageBackground } from 'lib/theme/themed';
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
    <Bar inert={!visible}>
      <Suspense>{wasVisible && <FloatingButtons post={saved} />}</Suspense>
    </Bar>
  );
}

const Bar = styled(DockedBar)`
  justify-content: flex-end;
  padding: 0.5rem 0.75rem;
  height: 2.5rem;
  ${pageBackground}
  transition:
    opacity 0.3s,
    visibility 0.3s;

  &[inert] {
    opacity: 0;
    visibility: hidden;
  }
`;
