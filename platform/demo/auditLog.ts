/*
 * Fills the audit log with a fixed daily routine of the demo's administrators. Each past day
 * replays the whole ROUTINE table, and the day number varies the ids in the logged data.
 */
import { DAY, HOUR, secondsNow } from '../clock';
import { objectOf } from '../graphql/auditLog';
import type { Store } from '../store';

/** What the administrators of the demo do all the time, and with what. */
const ROUTINE: [username: string, action: string, logData: (day: number) => object][] = [
  ['tomasz', 'addUserToGroup', (day) => ({ userId: 10 + (day % 30), groupId: 2 + (day % 6) })],
  ['priya', 'sendWelcomeEmail', (day) => ({ userId: 10 + (day % 30) })],
  ['ada', 'updatePlugin', (day) => ({ pluginId: 1 + (day % 9), label: 'Ferry times' })],
  ['tomasz', 'editRoom', (day) => ({ id: 1 + (day % 12), description: 'New opening hours' })],
  ['priya', 'deleteFolder', (day) => ({ roomId: 1 + (day % 12), folderId: 90 + day })],
  ['ada', 'updateForm', (day) => ({ formId: 3 + (day % 8), description: 'Clearer labels' })],
];

const DAYS = 23;

export function seedAuditLog(store: Store): void {
  // Midnight is in UTC. Days count down to 1, so entries are added oldest first and the newest is
  // from yesterday at 13:00.
  const midnight = Math.floor(secondsNow() / DAY) * DAY;
  for (let day = DAYS; day > 0; day--) {
    for (const [index, [username, action, logData]] of ROUTINE.entries()) {
      // An unknown username is logged under user 0 instead of failing.
      const userId = store.members.find((member) => member.username === username)?.id ?? 0;
      store.auditLog.add({
        userId,
        action,
        object: objectOf(action),
        logData: logData(day),
        timestamp: midnight - day * DAY + (8 + index) * HOUR,
      });
    }
  }
}
