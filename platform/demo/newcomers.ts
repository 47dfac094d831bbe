/*
 * Prepares an account that can be claimed and lists the other sites of `noor`. Rooms and members
 * have to be there first, because the account gets the rooms that more than half of the members
 * are in.
 */
import type { Store } from '../store';

const CLIENTS = ['Fell Bakery', 'Harbour Ferries', 'Larch Studio', 'Westmere Growers Cooperative'];

/** An account to claim, and an external member who works for other organisations too. */
export function seedNewcomers(store: Store): void {
  const rooms = store.rooms.filter(
    ({ memberIds }) => memberIds.size > store.members.all().length / 2,
  );
  store.preparedAccounts.add({
    employeeId: 'E1042',
    firstName: 'Robin',
    lastName: 'Achterberg',
    dateOfBirth: '07/04/1980',
    email: 'robin@tarn-thistle.example',
    phone: '01539 496 142',
    roomIds: rooms.map(({ id }) => id),
  });
  // The domains come from the names: "Fell Bakery" becomes `fell-bakery.example`.
  store.otherSites.set(
    'noor',
    CLIENTS.map((app_name) => ({
      app_name,
      domain_name: `${app_name.toLowerCase().replaceAll(' ', '-')}.example`,
    })),
  );
}
