const MS = 1000;

/** All times of the protocol are whole seconds since 1970. */
export const secondsNow = () => Math.floor(Date.now() / MS);
