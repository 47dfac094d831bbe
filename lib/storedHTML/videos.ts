import { parseAnyUrl } from 'lib/url';

export interface Video {
  provider: 'youtube' | 'vimeo';
  id: string;
}

const YOUTUBE_HOST = /^(?:[\w-]+\.)?youtube(?:-nocookie)?\.com$/;
const YOUTUBE_PATH = /\/(?:embed|v|vi|videos|shorts|live)\/([\w-]{11})(?:\/|$)/;
const YOUTUBE_ID = /^[\w-]{11}$/;
const VIMEO_PATH =
  /^(?:\/video|\/channels\/[^/]+|\/(?:album|showcase|groups)\/[^/]+\/videos?)?\/(\d+)\/?$/;

function youtubeId({ hostname, pathname, searchParams }: URL): string | undefined {
  if (hostname === 'youtu.be') return pathname.split('/')[1];
  if (!YOUTUBE_HOST.test(hostname)) return undefined;
  return searchParams.get('v') ?? YOUTUBE_PATH.exec(pathname)?.[1];
}

/** Extracts the provider and id from a video URL. Only the providers' own hosts match. */
export function recogniseVideo(href: string): Video | undefined {
  const url = parseAnyUrl(href);
  if (!url || !/^https?:$/.test(url.protocol)) return undefined;
  const id = youtubeId(url);
  if (id && YOUTUBE_ID.test(id)) return { provider: 'youtube', id };
  const [, number] = VIMEO_PATH.exec(url.pathname) ?? [];
  const isVimeo = /^(?:www\.|player\.)?vimeo\.com$/.test(url.hostname);
  return isVimeo && number ? { provider: 'vimeo', id: number } : undefined;
}

/** The URL of the provider's embeddable player. */
export const playerUrl = ({ provider, id }: Video) =>
  provider === 'youtube'
    ? `https://www.youtube.com/embed/${id}?rel=0&showinfo=0&ecver=1`
    : `https://player.vimeo.com/video/${id}`;

const PLAYER = /^(?:www\.youtube(?:-nocookie)?\.com\/embed|player\.vimeo\.com\/video)\/[\w-]+$/;

/**
 * The safe `src` for a stored iframe. Embed URLs are unchanged, to keep their start time or key.
 */
export function safeEmbedUrl(href: string): string | undefined {
  const video = recogniseVideo(href);
  const url = parseAnyUrl(href);
  if (!video || !url) return undefined;
  return PLAYER.test(url.hostname + url.pathname) ? href : playerUrl(video);
}
