import type { ServerResponse } from 'node:http';
import type { Engine } from '../engine';
import { Reply, sendReply } from '../rest/send';
import { FILES_PATH } from '../store/files';
import { fontFile, fontSheet } from './font';

const KEEP = { 'Cache-Control': 'public, max-age=3600' };

/** Files that the server makes itself: stored pictures, icon, manifest, bridge loader, font. */
export async function answerFixed(
  { store }: Engine,
  response: ServerResponse,
  { pathname }: URL,
): Promise<boolean> {
  const send = (body: unknown, type: string, headers = {}) => {
    sendReply(response, new Reply(200, body, { 'Content-Type': type, ...headers }));
    return true;
  };
  const { app_name, app_icon_url, theme_color_a } = store.organisation.settings;

  if (pathname.startsWith(`${FILES_PATH}/`)) {
    const path = decodeURIComponent(pathname.slice(FILES_PATH.length + 1));
    const file = store.files.get(path) ?? store.files.get(unsized(path));
    if (file) return send(file.bytes, file.type, KEEP);
    sendReply(response, new Reply(404, { error: 'No such file' }));
    return true;
  }
  switch (pathname) {
    case '/get_shortcut_icon/1/views':
      sendReply(response, new Reply(302, '', { Location: String(app_icon_url) }));
      return true;
    case '/manifest.json':
      return send(
        {
          name: app_name,
          short_name: app_name,
          start_url: '/',
          display: 'standalone',
          theme_color: theme_color_a,
          icons: [{ src: app_icon_url, sizes: 'any', type: 'image/svg+xml' }],
        },
        'application/manifest+json',
      );
    // The phone shell brings its own; a browser has no device to bridge to.
    case '/bridge.js':
      return send('', 'text/javascript');
    case '/css2':
      return send(await fontSheet(), 'text/css; charset=utf-8', KEEP);
  }
  const font = await fontFile(pathname);
  return font ? send(font, 'font/woff2', KEEP) : false;
}

/** Pictures are kept in one size; "ada_76c76.png" is served as "ada.png". */
function unsized(path: string): string {
  return path.replace(/_\d+[cx]\d+(\.[a-z]+)$/i, '$1');
}
