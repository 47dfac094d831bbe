/*
 * Adds the plugins for single posts, each with an access rule for the route planners, and then the
 * profit centers, one for every pairing of place and segment. The group has to be seeded before.
 */
import type { Store } from '../store';
import { newPlugin } from '../store/plugins';
import { PLACES } from './people';

/**
 * Each pair is a segment and its category. Jars and Teapots, for instance, both belong to Glass.
 */
const SEGMENTS = [
  ['Black tea', 'Tea'],
  ['Green tea', 'Tea'],
  ['Herbal blends', 'Tea'],
  ['Jars', 'Glass'],
  ['Teapots', 'Glass'],
  ['Gift boxes', 'Retail'],
  ['Tastings', 'Retail'],
] as const;

/** The plugins that act on a post. Only the route planners get them. */
export function seedPostPlugins(store: Store): void {
  const planners = store.groups.filter(({ name }) => name === 'Route planners');
  const plugin = (type: string, label: string, options: object = {}) =>
    store.plugins.add(
      newPlugin({
        type,
        label,
        options,
        acl: {
          security: 'custom',
          includeUserGroupIds: planners.map(({ id }) => ({ type: 'group', id })),
          excludeUserGroupIds: [],
        },
      }),
    );
  plugin('PostLanguageTranslator', 'Translate posts', {
    selectedLanguages: [
      { value: 'en', label: 'English' },
      { value: 'de', label: 'Deutsch' },
      { value: 'fr', label: 'Français' },
    ],
  });
  plugin('PostPrinter', 'Print for the van');
  plugin('WhoViewedDownloader', 'Report of readers');
  plugin('SpecializedExtraAcknowledge', 'Acknowledge for a profit center');

  // Six places times seven segments make 42 profit centers, starting with Lakeside office, Black
  // tea.
  for (const place of PLACES) {
    for (const [segment, segmentCategory] of SEGMENTS) {
      store.profitCenters.add({ name: `${place}, ${segment}`, segment, segmentCategory });
    }
  }
}
