/** Whether a developer is looking: only there do failures show where they come from. */
export const isDevelopmentHost = () => window.location.hostname === 'localhost';
