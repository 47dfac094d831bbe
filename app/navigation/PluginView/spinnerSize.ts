/**
 * Size of the spinner that WideLink shows until its page appears.
 */
export const SPINNER_SIZE = 100;
