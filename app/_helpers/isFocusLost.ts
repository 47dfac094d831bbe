/** Marks what `keepFocus` has put the focus on, until the screen chooses a better place. */
export const STAND_IN = 'data-focus-stand-in';

/** Whether the focused control has gone. */
export const isFocusLost = () =>
  document.activeElement === document.body || document.activeElement?.hasAttribute(STAND_IN);

/** Whether somebody types outside this part of the page, which must then not take the focus. */
export const isTypingOutside = (part: string) =>
  Boolean(
    document.activeElement?.matches(`:is(input, textarea, [contenteditable=true]):not(${part} *)`),
  );
