/*
 * Runs the demo's seeds one after another on a single store. Later seeds look up what earlier ones
 * have put there, so the order of the calls is part of the logic.
 */
import type { Store } from '../store';
import { seedBadges } from './badges';
import { seedConversations } from './conversations';
import { seedDataSets } from './dataSets';
import { seedFollows } from './follows';
import { seedForms } from './forms';
import { seedGroups, seedRoomGroups } from './groups';
import { seedInbox } from './inbox';
import { seedMembers } from './members';
import { seedMenu } from './menu';
import { seedNewcomers } from './newcomers';
import { seedNewsletters } from './newsletters';
import { seedOrganisation } from './organisation';
import { seedOrgChart } from './orgChart';
import { seedPastNews } from './pastNews';
import { seedPlugins } from './plugins';
import { seedPosts } from './posts';
import { seedPresence } from './presence';
import { seedRooms } from './rooms';
import { seedRoomTemplates } from './roomTemplates';
import { seedVisits } from './visits';

/** Seeds the demo organisation. A new domain adds its seed here, after its dependencies. */
export function seedDemo(store: Store): void {
  seedOrganisation(store);
  seedGroups(store);
  // Needs the groups, since building a member asks for the group ids that belong to a place.
  seedMembers(store);
  // Throws if a username in the chart has no member yet.
  seedOrgChart(store);
  seedBadges(store);
  seedDataSets(store);
  seedForms(store);
  seedRooms(store);
  seedRoomTemplates(store);
  seedRoomGroups(store);
  seedNewcomers(store);
  seedConversations(store);
  seedPosts(store);
  // Reads the posts of the news room to decide how far the weekly digest has got.
  seedNewsletters(store);
  seedPlugins(store);
  seedMenu(store);
  // Replays posts and comments, so whatever is to reach the inboxes must be in the store by now.
  seedInbox(store);
  seedFollows(store);
  seedPastNews(store);
  seedVisits(store);
  seedPresence(store);
}
