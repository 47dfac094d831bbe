/*
 * Adds four plugins that are switched off, all through one helper that supplies the shared
 * default. Only the store's plugin table and its `url` are used, so no other demo records are
 * needed first.
 */
import type { Store } from '../store';
import { type NewPlugin, newPlugin } from '../store/plugins';

/** Plugins that the manager can't create: a legacy link, and types without a settings form. */
export function seedOlderPlugins({ plugins, url }: Store): void {
  // The entry is spread after the default, so one that sets `active` itself would keep its own
  // value.
  const add = (plugin: NewPlugin) => plugins.add(newPlugin({ active: false, ...plugin }));
  add({
    type: 'MenuLink',
    label: 'Winter ferry times',
    isLegacy: true,
    options: {
      url: `${url}/outside/ferry.html`,
      title: 'Winter timetable',
      routeAlias: '/winter_ferry',
      isExternalLink: true,
      screenType: 'external',
      sendSession: true,
      iconName: 'faSnowflake',
    },
  });
  // The options are a plain list of usernames here, not an object as for the link above.
  add({
    type: 'AdminOnlyEditPermissions',
    label: 'Editors only',
    description: 'Only Tomasz and super administrators may edit posts.',
    options: ['tomasz'],
  });
  add({ type: 'MemberListExport', label: 'Member list export' });
  add({ type: 'SearchBlurb', label: 'Last year’s search tips', deleted: true });
}
