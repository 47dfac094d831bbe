/*
 * Fills in the organisation's settings and theme colours, and stores its logo and icon as files
 * whose addresses go into the settings. The settings are replaced as a whole, not merged, so code
 * that adds to them or reads them, such as the newsletter design with its logo, has to run
 * afterwards.
 */
import type { Store } from '../store';
import { FILES_PATH, storeFile } from '../store/files';
import { iconSVG, logoSVG } from './logo';

/**
 * Used twice, in the settings and in the theme colours, as is the secondary colour. Changing the
 * constant keeps both in step.
 */
const PRIMARY = '#0B6E75';
const SECONDARY = '#BC5526';
const ERROR = '#B01E2E';

/** A sidebar without colours of its own is dark in the light theme, but light in the dark one. */
const sidebarCustom = {
  backgroundColor: '#3C3E5A',
  selectColor: '#575878',
  textColor: '#D8D9E8',
  textSelectedColor: '#D8D9E8',
  iconColor: '#B8BAD6',
  iconSelectedColor: '#D8D9E8',
};

/** A regional producer of tea, herbs and glass, with its name, colours and logo. */
export function seedOrganisation(store: Store): void {
  const { url, organisation } = store;
  // The server addresses are built from the store's `url`, so they follow wherever the demo runs.
  // It has to be an absolute address, since `new URL` throws on anything else; `host` includes a
  // port that isn't the default one.
  organisation.settings = {
    app_name: 'Tarn & Thistle',
    app_logo: storeFile(store, 'brand/logo.svg', logoSVG, 'image/svg+xml'),
    app_icon_url: storeFile(store, 'brand/icon.svg', iconSVG, 'image/svg+xml'),
    theme_color_a: PRIMARY,
    theme_color_b: SECONDARY,
    dark_mode_available: true,
    auto_logout: false,
    graphql_server: url,
    graphql_settings: { appSyncUri: `${url}/graphql/managed`, appSyncApiKey: 'demo' },
    quibp_id: 4107,
    cdn_url: `${url}${FILES_PATH}`,
    domain_name: new URL(url).host,
    profile_form_id: 1,
    private_message_form_id: 2,
    trusted_plugin_servers: [store.pluginServerUrl],
    about_us:
      '<h2>Tarn &amp; Thistle</h2><p>Tea, herbs and honest glass from the lake country since 1987. This is where our teams, gardens and shops stay in touch.</p>',
    badge_settings: { enabled: true },
    newsletter_settings: { enabled: true },
    org_charts_settings: { enabled: true },
    recurring_events_settings: { enabled: true },
    scheduled_posts_settings: { enabled: true },
    paginated_comments_settings: { enabled: true },
  };
  organisation.themeColours = {
    primary: PRIMARY,
    secondary: SECONDARY,
    errorColor: ERROR,
    sidebarCustom,
  };
}
