import { parseAddress } from 'lib/address';

export interface Video {
  provider: 'youtube' | 'vimeo';
  id: string;
}

const ANY_PAGE = 'https://page.invalid';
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

/** The video that an address leads to, on the providers' own hosts alone. */
export function recogniseVideo(address: string): Video | undefined {
  const url = parseAddress(address, ANY_PAGE);
  if (!url || !/^https?:$/.test(url.protocol)) return undefined;
  const id = youtubeId(url);
  if (id && YOUTUBE_ID.test(id)) return { provider: 'youtube', id };
  const [, number] = VIMEO_PATH.exec(url.pathname) ?? [];
  const isVimeo = /^(?:www\.|player\.)?vimeo\.com$/.test(url.hostname);
  return isVimeo && number ? { provider: 'vimeo', id: number } : undefined;
}

/** The provider's page that plays a video inside another page. */
export const playerAddress = ({ provider, id }: Video) =>
  provider === 'youtube'
    ? `https://www.youtube.com/embed/${id}?rel=0&showinfo=0&ecver=1`
    : `https://player.vimeo.com/video/${id}`;

const PLAYER = /^(?:www\.youtube(?:-nocookie)?\.com\/embed|player\.vimeo\.com\/video)\/[\w-]+$/;

/** What a stored frame may show: a player as it was embedded, with its start time or key, or a video's player. */
export function framedPlayer(address: string): string | undefined {
  const video = recogniseVideo(address);
  const url = parseAddress(address, ANY_PAGE);
  if (!video || !url) return undefined;
  return PLAYER.test(url.hostname + url.pathname) ? address : playerAddress(video);
}
