import { pluginKey } from '../menu/links';
import type { Store } from '../store';
import type { SvgIcon } from '../store/badges';
import { storeFile } from '../store/files';
import { newPlugin, type Plugin } from '../store/plugins';
import { iconSVG } from './logo';
import { idOf } from './rooms';

/** The demo's plugins: a link for each open mode, and some inactive plugins. */
export function seedPlugins(store: Store): void {
  const plugin = (type: string, label: string, options: unknown, more: Partial<Plugin> = {}) =>
    store.plugins.add(newPlugin({ type, label, options, ...more }));

  /** Links point to this server under a different hostname, so that they are cross-origin. */
  const outside = store.url.replace('127.0.0.1', 'localhost');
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

  const calendar = link('Harvest calendar', 'harvest.html', 'faLeaf', { screenType: 'wide' });
  link('Ferry times', 'ferry.html', 'faShip', { screenType: 'external' });
  link('Visitors', 'visitors.html', 'faStreetView', { screenType: 'modal' });
  link('Print the harvest calendar', 'harvest.html', 'faPrint', {
    screenType: 'external',
    desktopOnly: true,
  });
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
  link(
    'Payslips',
    'payslips.json',
    'faFileInvoice',
    // Clients send session keys to the organisation's own server only.
    {
      url: `${store.url}/outside/payslips.json`,
      screenType: 'external',
      isSSOLink: true,
      submitType: 'POST',
    },
    { active: false, description: 'Needs the payroll office’s own server.' },
  );

  const logo = iconSVG.replaceAll('#1E9AA3', '#FFFFFF').replaceAll('#D9703F', '#FFD9C2');
  plugin('HeaderLeftLogo', 'Logo on the header’s colour', {
    logoSrc: storeFile(store, 'brand/header.svg', logo, 'image/svg+xml'),
    displayOnMobile: false,
  });
  plugin('HomeFeedApps', 'My apps', [
    { t: 'room', id: 1, adminLocked: true },
    { t: 'link', id: 'calendar', adminLocked: false },
    { t: 'link', id: pluginKey(calendar), adminLocked: false },
  ]);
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

const iconOf = (name: string): SvgIcon => ({
  name,
  color: '#FFFFFF',
  secondaryColor: null,
  backgroundColor: '#4E7A2E',
  spin: false,
  type: 'solid',
});
