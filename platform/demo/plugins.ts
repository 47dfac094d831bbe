/*
 * Adds the demo's plugins through two nested helpers: one stores a plugin of any type, the other
 * builds on it to make menu links with common defaults. The links come first because the home
 * feed's app list refers to one of them by key. Several later plugins share one access rule that
 * limits them to the route planners, so that group has to exist before this runs.
 */
import { pluginKey } from '../menu/links';
import type { Store } from '../store';
import type { SvgIcon } from '../store/badges';
import { storeFile } from '../store/files';
import { newPlugin, type Plugin } from '../store/plugins';
import { iconSVG } from './logo';
import { idOf } from './rooms';

/** The demo's plugins: a link for each open mode, and some inactive plugins. */
export function seedPlugins(store: Store): void {
  // The options are unknown because their shape depends on the type: most plugins take an object,
  // but HomeFeedApps takes an array.
  const plugin = (type: string, label: string, options: unknown, more: Partial<Plugin> = {}) =>
    store.plugins.add(newPlugin({ type, label, options, ...more }));

  /** Links point to this server under a different hostname, so that they are cross-origin. */
  const outside = store.url.replace('127.0.0.1', 'localhost');
  // The given options are spread last, so they can replace a default such as the url. The route
  // alias comes from the label: Ferry times becomes /created/ferry_times, so two links with the
  // same label would share an alias.
  const link = (
    label: string,
    page: string,
    icon: string,
    options: Record<string, unknown>,
    more?: Partial<Plugin>,
  ) =>
    plugin(
      'MenuLink',
      label,
      {
        url: `${outside}/outside/${page}`,
        title: label,
        routeAlias: `/created/${label.toLowerCase().replaceAll(' ', '_')}`,
        isExternalLink: true,
        desktopOnly: false,
        svgIcon: iconOf(icon),
        ...options,
      },
      more,
    );

  // Kept in a variable because the app list below needs its key.
  const calendar = link('Harvest calendar', 'harvest.html', 'faLeaf', { screenType: 'wide' });
  link('Ferry times', 'ferry.html', 'faShip', { screenType: 'external' });
  link('Visitors', 'visitors.html', 'faStreetView', { screenType: 'modal' });
  link('Print the harvest calendar', 'harvest.html', 'faPrint', {
    screenType: 'external',
    desktopOnly: true,
  });
  // The empty url replaces the default one, and profileFieldName names the profile field to use.
  // The access rule includes the member ada and nobody else.
  link(
    'My pages',
    '',
    'faGlobe',
    { url: '', isLinkInUserProfile: true, profileFieldName: 'about' },
    {
      acl: {
        security: 'custom',
        includeUserGroupIds: [{ type: 'user', id: idOf('ada') }],
        excludeUserGroupIds: [],
      },
    },
  );
  // Points to the plugin server instead of the outside pages, and starts inactive.
  link(
    'Payslips',
    'payslips.json',
    'faFileInvoice',
    {
      url: `${store.pluginServerUrl}/payslips.json`,
      screenType: 'external',
      isSSOLink: true,
      submitType: 'POST',
    },
    { active: false, description: 'Needs the payroll office’s own server.' },
  );

  // Recolours the icon for a coloured header. The two hex values have to match those in iconSVG
  // exactly, as replaceAll changes nothing when it finds no match.
  const logo = iconSVG.replaceAll('#1E9AA3', '#FFFFFF').replaceAll('#D9703F', '#FFD9C2');
  plugin('HeaderLeftLogo', 'Logo on the header’s colour', {
    logoSrc: storeFile(store, 'brand/header.svg', logo, 'image/svg+xml'),
    displayOnMobile: false,
  });
  // Without a group of this name the list is empty, and the rule below then includes no one.
  const planners = store.groups.filter(({ name }) => name === 'Route planners');
  const forPlanners: Partial<Plugin> = {
    acl: {
      security: 'custom',
      includeUserGroupIds: planners.map(({ id }) => ({ type: 'group', id })),
      excludeUserGroupIds: [],
    },
  };
  // Mixes a room, a built-in link given by name and the harvest link given by its plugin key.
  plugin(
    'HomeFeedApps',
    'My apps',
    [
      { t: 'room', id: 1, adminLocked: true },
      { t: 'link', id: 'calendar', adminLocked: false },
      { t: 'link', id: pluginKey(calendar), adminLocked: false },
    ],
    forPlanners,
  );
  plugin(
    'HomeBlurb',
    'Welcome for route planners',
    {
      html: '<p>The vans leave at <strong>6:30</strong>. Post changes to a route in Dispatch by 16:00 the day before.</p>',
    },
    forPlanners,
  );
  plugin(
    'SearchBlurb',
    'Search tips',
    {
      html: '<h2>Looking for a delivery?</h2><p>Search for the customer’s name or the order number, then filter by room.</p>',
    },
    forPlanners,
  );
  plugin(
    'AlternateSearchLink',
    'Ferry search',
    { linkText: 'Search the ferry times instead', linkUrl: `${outside}/outside/ferry.html?q=` },
    forPlanners,
  );
  plugin(
    'CalendarDefaultView',
    'Calendars by week',
    { location: 'all', viewType: 'week' },
    forPlanners,
  );
  plugin('LargeSchedulePostButton', 'Large schedule button', {}, forPlanners);
  // No access rule is passed from here on, so these plugins are not limited to the route planners.
  plugin('UGCReporting', 'Report content', {});
  plugin('KeywordSearch', 'Search while you type', { listItemType: 'minimal' }, { active: false });
  plugin(
    'TermsAndConditions',
    'House rules',
    {
      html: '<h2>Before you start</h2><p>Be kind, be brief, and keep the winter blends to yourself.</p>',
    },
    { active: false },
  );
}

/**
 * Defined after its use, which works because seedPlugins is not called until the module has
 * loaded.
 */
const iconOf = (name: string): SvgIcon => ({
  name,
  color: '#FFFFFF',
  secondaryColor: null,
  backgroundColor: '#4E7A2E',
  spin: false,
  type: 'solid',
});
