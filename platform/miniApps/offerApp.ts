import type { Actor } from '../context';
import { pluginChanged } from '../menu/pluginChanged';
import type { MiniApp } from '../store/miniApps';
import { groupIdsOffered, newPlugin } from '../store/plugins';

type Offerer = Pick<Actor, 'store' | 'publish'>;

/** Puts a deployed app into the menus of its groups' members, again if its link was deleted. */
export function offerApp(offerer: Offerer, app: MiniApp): void {
  const { plugins } = offerer.store;
  const known = plugins.get(app.pluginId);
  if (!known || known.deleted) {
    app.pluginId = plugins.add(newPlugin({ type: 'MenuLink', label: app.name })).id;
  }
  updateOffer(offerer, app);
}

/** Keeps the menu link in step with the app, and takes a stopped app out of the menus. */
export function updateOffer(offerer: Offerer, app: MiniApp): void {
  const { plugins, pluginServerUrl } = offerer.store;
  const plugin = plugins.get(app.pluginId);
  if (!plugin || plugin.deleted) return;
  const formerGroupIds = groupIdsOffered(plugin);
  Object.assign(plugin, {
    label: app.display.title,
    active: app.runningCount > 0,
    options: {
      ...app.display,
      url: `${pluginServerUrl}/miniapp`,
      routeAlias: `/created/miniapp-${app.id}`,
    },
    acl: {
      security: 'custom',
      includeUserGroupIds: app.groupIds.map((id) => ({ type: 'group', id })),
      excludeUserGroupIds: [],
    },
  });
  pluginChanged(offerer, plugin, formerGroupIds);
}
