import type { Store } from '../store';

/** A weekly digest of the news room. */
export function seedNewsletters(store: Store): void {
  store.newsletters.add({
    settings: { frequency: 'weekly', dayOfWeek: 'FR', time: '09:00 AM', timeZone: 'Europe/London' },
    htmlBodyDesignTemplate: null,
    subjectText: 'This week by the lake',
    status: 'active',
    roomIds: store.rooms.filter(({ name }) => name === 'Lakeside news').map(({ id }) => id),
  });
}
