/**
 * Whether the member is just double-clicking. What the first click has brought up, such as a warning
 * that the next press saves all the same, nobody has read yet.
 */
export const isSecondClick = () =>
  window.event instanceof MouseEvent && window.event.type === 'click' && window.event.detail > 1;
