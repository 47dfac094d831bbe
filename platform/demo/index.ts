import type { Store } from '../store';
import { seedBadges } from './badges';
import { seedForms } from './forms';
import { seedGroups } from './groups';
import { seedMembers } from './members';
import { seedOrganisation } from './organisation';
import { seedRooms } from './rooms';

/** The organisation that a fresh platform shows. A new domain adds its seed here, after what it needs. */
export function seedDemo(store: Store): void {
  seedOrganisation(store);
  seedGroups(store);
  seedMembers(store);
  seedBadges(store);
  seedForms(store);
  seedRooms(store);
}
