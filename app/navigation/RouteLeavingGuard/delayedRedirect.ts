/** In place of a question: lets the member leave after a moment, in which the screen can say goodbye. */
export const DELAY_REDIRECT = 'delay-redirect';

/** Told to the client's own window when a delayed departure begins. */
export const DELAYED_ROUTE_REDIRECT = 'delayed-route-redirect';
