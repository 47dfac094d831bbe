/*
 * Answers with a bare HTML page whose only content is a player for one video attachment, chosen by
 * the share_video parameter.
 */
import { route } from './route';
import { Reply } from './send';

const pageOf = (address: string) => `<!doctype html>
<meta charset="utf-8">
<title>Film</title>
<style>body { margin: 0; background: black } video { width: 100%; height: 100vh }</style>
<video controls src="${address}"></video>`;

/** A shared film by itself, for a frame on another site. */
export const filmRoutes = [
  route('GET /views', ({ store, query }) => {
    const film = store.attachments.get(Number(query.get('share_video')));
    // An unknown id leaves film undefined, which fails this test just as an attachment of another
    // type does.
    if (!film?.type.startsWith('video/')) return new Reply(404, { error: 'No such film' });
    return new Reply(200, pageOf(film.url), { 'Content-Type': 'text/html; charset=utf-8' });
  }),
];
