/*
 * Registers one page address as three plugins that differ in placement, audience and active state;
 * the groups must be in the store beforehand.
 */
import type { Store } from '../store';
import { type Audience, newPlugin } from '../store/plugins';

/** The plugin server's app: as a link for one small group, and as two inactive home screens. */
export function seedFramedApps(store: Store): void {
  const page = { url: store.pluginServerUrl, sendSession: true };
  // Matches by exact name. Without such a group the include list is empty, while the link's
  // security stays 'custom'.
  const planners = store.groups.filter(({ name }) => name === 'Route planners');
  const acl: Audience = {
    security: 'custom',
    includeUserGroupIds: planners.map(({ id }) => ({ type: 'group', id })),
    excludeUserGroupIds: [],
  };
  const link = { title: 'App playground', routeAlias: '/created/playground', screenType: 'wide' };

  for (const plugin of [
    { type: 'MenuLink', label: link.title, options: { ...page, ...link }, acl },
    { type: 'HomeScreen', label: 'Playground beside the feed', options: page, active: false },
    { type: 'MainPane', label: 'Playground as the home screen', options: page, active: false },
  ]) {
    store.plugins.add(newPlugin(plugin));
  }
}
