import { stackingLevels, styled } from 'lib/styling';
import { useEffect } from 'react';
import { InToastRegion } from './ToastRegion';

/** An open menu would sit above the layer, so close it with a synthetic Escape. */
function closeOpenMenu() {
  const escapeKey = new KeyboardEvent('keydown', { key: 'Escape', bubbles: true });
  document.activeElement?.closest('[role=menu], [role=listbox]')?.dispatchEvent(escapeKey);
}

/** Leaves the browser's own shortcuts alone. */
function swallow(event: KeyboardEvent) {
  if (event.ctrlKey || event.metaKey || event.altKey) return;
  event.preventDefault();
  event.stopPropagation();
}

/** Blocks all pointer and keyboard input. */
export function BlockingLayer() {
  useEffect(() => {
    closeOpenMenu();
    window.addEventListener('keydown', swallow, true);
    return () => window.removeEventListener('keydown', swallow, true);
  }, []);
  return (
    <InToastRegion>
      <Shade />
    </InToastRegion>
  );
}

const Shade = styled.div`
  position: fixed;
  inset: 0;
  z-index: ${stackingLevels.blockingLayer};
  background: rgba(0, 0, 0, 0.5);
`;
