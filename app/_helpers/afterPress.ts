import { flushSync } from 'react-dom';

/** Firefox calls what is pressed active only once the press has moved the focus. */
let isJustPressed = false;
const onPress = () => {
  isJustPressed = true;
  setTimeout(() => {
    isJustPressed = false;
  });
};
document.addEventListener('mousedown', onPress, { capture: true });

const isPressed = () => isJustPressed || document.querySelector(':active') !== null;

/**
 * For what a field renders when it is left. That could move the button that is being pressed away, so
 * it waits for the release. May call `render` twice.
 */
export function afterPress(render: () => void) {
  if (!isPressed()) return render();
  const onRelease = () => flushSync(render);
  document.addEventListener('mouseup', onRelease, { capture: true, once: true });
  // A disabled button gets no mouse events, and the change may be what enables it.
  document.addEventListener('pointerup', () => setTimeout(onRelease), { once: true });
}

/**
 * For what may remove the control that is being pressed, such as a new filter for the list that it is
 * in: it waits for the click.
 */
export function afterClick(run: () => void) {
  if (!isPressed()) return run();
  const controller = new AbortController();
  const { signal } = controller;
  // What a finger has tapped stays active for a moment after the click, and no event tells when that ends.
  const look = setInterval(() => {
    if (!document.querySelector(':active')) onRelease();
  }, 100);
  const onRelease = () => {
    controller.abort();
    clearInterval(look);
    setTimeout(run);
  };
  // A disabled button gets no mouse events, and a finger that scrolls no release.
  for (const end of ['mouseup', 'pointerup', 'pointercancel']) {
    document.addEventListener(end, onRelease, { capture: true, signal });
  }
}
