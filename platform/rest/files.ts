import type { Store } from '../store';
import { FILES_PATH } from '../store/files';
import { route } from './route';
import { Reply } from './send';

/** Uploads come from members: shown as pictures they are harmless, opened as pages they may do nothing. */
const FILE_HEADERS = {
  'Cache-Control': 'public, max-age=3600',
  'Content-Security-Policy': "default-src 'none'; style-src 'unsafe-inline'; sandbox",
  'X-Content-Type-Options': 'nosniff',
};

/** Stored pictures and files, the organisation's icon and the web-app manifest. */
export const fileRoutes = [
  route(`GET ${FILES_PATH}/:folder/:name`, ({ store, params }) => {
    const path = `${params.folder}/${params.name}`;
    const file = store.files.get(path) ?? store.files.get(unsized(path));
    return file
      ? new Reply(200, file.bytes, { ...FILE_HEADERS, 'Content-Type': file.type })
      : new Reply(404, { error: 'No such file' });
  }),

  route('GET /get_shortcut_icon/1/views', ({ store }) => {
    return new Reply(302, '', { Location: String(store.organisation.settings.app_icon_url) });
  }),

  route('GET /manifest.json', ({ store }) => manifest(store)),
];

/** Pictures are kept in one size; "ada_76c76.png" is served as "ada.png". */
function unsized(path: string): string {
  return path.replace(/_\d+[cx]\d+(\.[a-z]+)$/i, '$1');
}

function manifest({ organisation }: Store) {
  const { app_name, app_icon_url, theme_color_a } = organisation.settings;
  return {
    name: app_name,
    short_name: app_name,
    start_url: '/',
    display: 'standalone',
    theme_color: theme_color_a,
    icons: [{ src: app_icon_url, sizes: 'any', type: 'image/svg+xml' }],
  };
}
