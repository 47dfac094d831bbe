import type { Store } from '../store';
import { PLACES } from './people';

const COLOURS = ['#0B6E75', '#6A7B3A', '#B5532A', '#8A4766', '#4B5A8C', '#C28A2B'];
const EVERYBODY = 'All members';

/** One group for everybody and one for each place of work. */
export function seedGroups(store: Store): void {
  store.groups.add({
    name: EVERYBODY,
    description: 'Everybody at Tarn & Thistle',
    backgroundColor: '#575878',
    status: 'active',
    isSystemGroup: true,
  });
  PLACES.forEach((name, index) => {
    store.groups.add({
      name,
      description: `Everybody who works at: ${name}`,
      backgroundColor: COLOURS[index] ?? '',
      status: 'active',
      isSystemGroup: false,
    });
  });
}

export function groupIdsOf(store: Store, place: string): number[] {
  return store.groups
    .filter(({ name }) => name === EVERYBODY || name === place)
    .map(({ id }) => id);
}
