/** Keeps push and browser notifications set up while a member is signed in. */
export function AppNotifications() {
  return null;
}
