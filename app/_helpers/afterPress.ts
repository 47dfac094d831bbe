import { flushSync } from 'react-dom';

/**
 * For what a field renders when it is left. That could move the button that is being pressed away, so
 * it waits for the release. May call `render` twice.
 */
export function afterPress(render: () => void) {
  if (!document.querySelector(':active')) return render();
  const onRelease = () => flushSync(render);
  document.addEventListener('mouseup', onRelease, { capture: true, once: true });
  // A disabled button gets no mouse events, and the change may be what enables it.
  document.addEventListener('pointerup', () => setTimeout(onRelease), { once: true });
}

/** For what may take the pressed thing away altogether, such as a new filter for a list: its click comes first. */
export function afterClick(run: () => void) {
  if (!document.querySelector(':active')) return run();
  const controller = new AbortController();
  const { signal } = controller;
  const onRelease = () => {
    controller.abort();
    setTimeout(run);
  };
  // A disabled button gets no mouse events, and a finger that scrolls no release.
  for (const end of ['mouseup', 'pointerup', 'pointercancel']) {
    document.addEventListener(end, onRelease, { capture: true, signal });
  }
}
