const CLOSE_DELAY = 100;

/** A `confirmAction` that closes the dialog below: it waits until the confirmation has closed. */
export const afterConfirmation = (close: () => void) => () => void setTimeout(close, CLOSE_DELAY);
