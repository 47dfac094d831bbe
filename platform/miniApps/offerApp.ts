import type { Actor } from '../context';
import { pluginChanged } from '../menu/pluginChanged';
import type { MiniApp } from '../store/miniApps';
import { groupIdsOffered, newPlugin } from '../store/plugins';

/** Puts a running app into the menus of its groups' members, and takes a stopped one out. */
export function offerApp(actor: Pick<Actor, 'store' | 'publish'>, app: MiniApp): void {
  const { plugins, pluginServerUrl } = actor.store;
  const plugin =
    plugins.get(app.pluginId) ?? plugins.add(newPlugin({ type: 'MenuLink', label: app.name }));
  app.pluginId = plugin.id;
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
  pluginChanged(actor, plugin, formerGroupIds);
}
