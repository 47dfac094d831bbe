/** A special prompt message: shows no dialog, only delays navigation so the screen can clean up. */
export const DELAY_REDIRECT = 'delay-redirect';

/** Posted to the app's own window when a delayed navigation begins. */
export const DELAYED_ROUTE_REDIRECT = 'delayed-route-redirect';
