import type { Store } from '../store';
import { seedMembers } from './members';
import { seedOrganisation } from './organisation';

/** The organisation that a fresh platform shows; a new domain adds its seed here. */
export function seedDemo(store: Store): void {
  seedOrganisation(store);
  seedMembers(store);
}
