import { createHmac, randomBytes } from 'node:crypto';
import { secondsNow } from '../clock';
import type { Store } from '../store';
import type { Attachment } from '../store/attachments';

const SECRET = randomBytes(32);
const VALID_SECONDS = 6 * 3600;

const signatureOf = (id: number, name: string, expires: number) =>
  createHmac('sha256', SECRET).update(`${id}/${name}/${expires}`).digest('hex');

/** A stream file's URL as the playlists have it. It is refused without a signature. */
export const streamUrl = (store: Store, id: number, name: string) =>
  `${store.url}/streams/${id}/${name}`;

/** Adds the signed URLs of a video's stream, playlists and segments as one list each. */
export function withSignedStream(store: Store, video: Attachment): Attachment {
  const stream = store.streams.get(video.id);
  if (!stream) return video;
  const expires = secondsNow() + VALID_SECONDS;
  const sign = (name: string) =>
    `${streamUrl(store, video.id, name)}?expires=${expires}&signature=${signatureOf(video.id, name, expires)}`;
  const names = [...stream.keys()];
  const isPlaylist = (name: string) => name.endsWith('.m3u8');
  const hlsFiles = [names.filter(isPlaylist), names.filter((name) => !isPlaylist(name))].map(
    (list) => list.map(sign),
  );
  return { ...video, typeSpecificProps: { ...video.typeSpecificProps, hlsFiles } };
}

export function isSigned(id: number, name: string, query: URLSearchParams): boolean {
  const expires = Number(query.get('expires'));
  return expires > secondsNow() && query.get('signature') === signatureOf(id, name, expires);
}
