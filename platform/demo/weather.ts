/*
 * Makes up a long series of weather posts and says where they belong. The readings are computed
 * backwards from the given time, then turned round, so the newest is as recent as possible
 * whatever their number. Times are in seconds and days are those of UTC.
 */
import { DAY, HOUR } from '../clock';
import type { Store } from '../store';
import { FORMS } from './forms';
import { numbers } from './numbers';
import { WEATHER_ROOM } from './roomList';
import { idOf } from './rooms';

const READINGS = 5000;
const HOURS = [7, 13, 19];
const SKIES = ['clear', 'fair', 'cloudy', 'drizzle', 'rain', 'fog', 'wind from the west'];
const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

export interface Reading {
  at: number;
  title: string;
  text: string;
}

/** Years of readings, three a day, oldest first. They fill a room for testing long lists. */
export function readings(now: number): Reading[] {
  const next = numbers(READINGS);
  const today = now - (now % DAY);
  const found: Reading[] = [];
  // At three a day, 5000 readings reach back some 1667 days, about four and a half years.
  for (let day = 0; found.length < READINGS; day++) {
    for (const hour of [...HOURS].reverse()) {
      const at = today - day * DAY + hour * HOUR;
      // Hours of today that are still to come are skipped, and so is the rest of a day once the
      // list is full.
      if (at > now || found.length === READINGS) continue;
      // Runs from 1 around 20 July, 200 days into the year, to -1 half a year later.
      const season = Math.cos(((at / DAY - 200) / 365.25) * 2 * Math.PI);
      // At 13:00 in high summer this is 8 + 9 + 1 = 18, plus up to 5 by chance.
      const degrees = (8 + season * 9 + (hour - 10) / 3 + next() * 5).toFixed(1);
      const sky = SKIES[Math.floor(next() * SKIES.length)];
      const date = new Date(at * 1000);
      const name = `${date.getUTCDate()} ${MONTHS[date.getUTCMonth()]} ${date.getUTCFullYear()}`;
      found.push({
        at,
        title: `${name}, ${hour}:00: ${degrees} °C, ${sky}`,
        text: `<p>Water ${(6 + season * 5).toFixed(1)} °C, rain ${(next() * 4).toFixed(1)} mm.</p>`,
      });
    }
  }
  return found.reverse();
}

/** Where the readings are posted, and their author. */
export function weatherPlace(store: Store) {
  // Without this room both ids fall back to 0.
  const room = store.rooms.find(({ name }) => name === WEATHER_ROOM);
  const folder = store.folders.find(({ roomId }) => roomId === room?.id);
  return {
    roomId: room?.id ?? 0,
    folderId: folder?.id ?? 0,
    formId: FORMS.discussion,
    authorId: idOf('niall'),
  };
}
