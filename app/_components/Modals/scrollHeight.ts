/**
 * The greatest height of what scrolls inside a dialog: the window's, less `reserved` for what stands
 * around it. In a low window that would leave a slit, so there the dialog itself scrolls as well.
 */
export const scrollHeight = (reserved: string) =>
  `max(100dvh - ${reserved}, min(18rem, 100dvh - 2rem))`;
