/*
 * Derives the visit log from the views in the store, so the reactions have to be seeded first.
 * Each view gives one visit to the post, and chance adds returns, downloads and clicks around it.
 * A visit's place is a trip's if the member has any, or else their workplace, which is why the
 * workplaces are set before the loop.
 */
import { workplaceOf } from '../analytics/recordVisit';
import { DAY, secondsNow } from '../clock';
import { filesOf } from '../posts/formValues';
import type { Store } from '../store';
import type { Device, Place, Visit } from '../store/visits';
import { numbers } from './numbers';
import { PLACES } from './people';
import { idOf } from './rooms';

const place = (latitude: number, longitude: number): Place => ({ latitude, longitude });

/** Where those who travel for work read from. */
const TRIPS = new Map([
  [idOf('xuemei'), [place(27.04, 88.26), place(30.25, 120.16)]],
  [idOf('hanna'), [place(53.55, 9.99), place(40.71, -74.01)]],
  [idOf('layla'), [place(33.89, 35.5)]],
  [idOf('ada'), [place(38.72, -9.14)]],
]);

/** The office reads at a desk, everybody else mostly on a phone. */
function deviceFor(isAtDesk: boolean, chance: number): Device {
  // At a desk 0.9 gives a phone. For others 0.05 gives a desktop, 0.5 a phone and 0.9 a tablet.
  if (chance < (isAtDesk ? 0.85 : 0.06)) return 'desktop';
  return isAtDesk || chance < 0.8 ? 'phone' : 'tablet';
}

/** Turns the seeded reads into visits, with some repeats, downloads and clicks on links. */
export function seedVisits(store: Store): void {
  // Workplaces lie 0.02 degrees apart: the first at 54.4 and -3, the second at 54.42 and -3.02.
  PLACES.forEach((name, index) => {
    store.workplaces.set(name, place(54.4 + index / 50, -3 - index / 50));
  });
  store.workplaces.set('Studio Wiel', place(52.09, 5.12));
  const next = numbers(PLACES.length);
  // An empty list gives undefined, on which the fallback to the workplace relies. It still uses up
  // a number.
  const oneOf = <Item>(items: Item[]) => items[Math.floor(next() * items.length)];
  const links = store.plugins.filter(({ type }) => type === 'MenuLink');
  const now = secondsNow();

  for (const post of store.posts.filter(({ id }) => store.views.count(id) > 0)) {
    const files = filesOf(store, post).filter(({ type }) => !type.startsWith('image/'));
    for (const [memberId, readAt] of store.views.of(post.id)) {
      const member = store.members.get(memberId);
      if (!member || member.disabled) continue;
      const device = deviceFor(member.customFormFields.location?.value === PLACES[0], next());
      const place = oneOf(TRIPS.get(memberId) ?? []) ?? workplaceOf(store, member);
      // Visits later than now are dropped, as a return can be dated days after the read.
      const add = (kind: Visit['kind'], targetId: number, at = readAt) =>
        at <= now && store.visits.push({ kind, targetId, memberId, at, device, place });

      add('post', post.id);
      // Some members come back to a post more often than others.
      const eagerness = ((memberId * 7) % 10) / 13;
      // Member 7 has 9 / 13, about 0.69, and member 10 has 0, so never returns. The value must
      // stay below 1 for the loop to end. Squaring draws returns towards the first read: 0.5 gives
      // 2.25 days, not 4.5.
      while (next() < eagerness) add('post', post.id, readAt + Math.floor(next() ** 2 * 9 * DAY));
      for (const { id } of files) if (next() < 0.45) add('file', id);
      const link = next() < 0.1 && oneOf(links);
      if (link) add('plugin', link.id);
      if (next() < 0.05) add('app', 0, readAt - DAY);
    }
  }
  // They were added post by post, so they need sorting to run from oldest to newest.
  store.visits.sort((a, b) => a.at - b.at);
}
