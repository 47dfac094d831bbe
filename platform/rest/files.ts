import { fileOpened } from '../posts/material';
import type { Store } from '../store';
import { FILES_PATH, type ImageSize, type StoredFile } from '../store/files';
import { plainName } from './body';
import { memberOfCookies } from './memberOfCookies';
import { type Call, route } from './route';
import { Reply } from './send';

const FILE_HEADERS = {
  'Cache-Control': 'public, max-age=3600',
  'Accept-Ranges': 'bytes',
};

/** Uploads are untrusted: this CSP stops them from running scripts when opened as a page. */
const UPLOAD_CSP = "default-src 'none'; style-src 'unsafe-inline'; sandbox";

/** PDFs get no CSP: browsers won't display a sandboxed PDF, and use their own viewer anyway. */
const headersOf = ({ type }: StoredFile) => ({
  ...FILE_HEADERS,
  'Content-Type': type,
  ...(type !== 'application/pdf' && { 'Content-Security-Policy': UPLOAD_CSP }),
});

/** Stored images and files, the organisation's icon and the web app manifest. */
export const fileRoutes = [
  route(`GET ${FILES_PATH}/:folder/:name`, (call) => {
    const { store, params, query, headers } = call;
    const path = `${params.folder}/${params.name}`;
    const file = store.files.get(path) ?? store.files.get(unsized(path));
    if (!file) return new Reply(404, { error: 'No such file' });
    const name = plainName(query.get('download') ?? '');
    if (name || file.type === 'application/pdf') recordOpening(call, path);
    const saved = name && `attachment; filename*=UTF-8''${encodeURIComponent(name)}`;
    return partOf(file.read(sizeIn(path)), headers.range, {
      ...headersOf(file),
      ...(saved && { 'Content-Disposition': saved }),
    });
  }),

  route('GET /get_shortcut_icon/1/views', ({ store }) => {
    return new Reply(302, '', { Location: String(store.organisation.settings.app_icon_url) });
  }),

  route('GET /manifest.json', ({ store }) => manifest(store)),
];

function recordOpening(call: Call, path: string): void {
  const { store, headers, publish } = call;
  const member = memberOfCookies(call);
  const attachment = store.attachments.find(({ url }) => url.endsWith(`${FILES_PATH}/${path}`));
  if (!member || !attachment) return;
  fileOpened({ store, member, publish, userAgent: headers['user-agent'] }, attachment);
}

const SIZE = /_(\d+)[cx](\d+)(\.[a-z]+)$/i;
const LARGEST = 2000;

/** Parses the size suffix of a path such as "ada_76c76.png". */
function sizeIn(path: string): ImageSize | undefined {
  const [, width, height] = SIZE.exec(path)?.map(Number) ?? [];
  if (!width || !height) return undefined;
  return { width: Math.min(width, LARGEST), height: Math.min(height, LARGEST) };
}

/** Most images are stored in one size only, so "ada_76c76.png" is served as "ada.png". */
const unsized = (path: string) => path.replace(SIZE, '$3');

/** Supports Range requests, which video players need for seeking. */
function partOf(bytes: Buffer, range: string | undefined, headers: Reply['headers']): Reply {
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? '') ?? [];
  if (from === undefined) return new Reply(200, bytes, headers);
  const start = Number(from);
  const end = Math.min(to ? Number(to) : bytes.length, bytes.length - 1);
  if (start > end) {
    return new Reply(416, '', { ...headers, 'Content-Range': `bytes */${bytes.length}` });
  }
  return new Reply(206, bytes.subarray(start, end + 1), {
    ...headers,
    'Content-Range': `bytes ${start}-${end}/${bytes.length}`,
  });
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
