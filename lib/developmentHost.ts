/** Whether the client runs on localhost, the only place where errors show stack traces. */
export const isDevelopmentHost = () => window.location.hostname === 'localhost';
