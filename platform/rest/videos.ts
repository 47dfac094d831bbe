import { csvOf } from '../csv';
import { maySeeAttachment } from '../posts/attachmentAccess';
import { offersEmbed, postsWith } from '../posts/formValues';
import { isCurrent } from '../store/posts';
import { isSigned } from '../videos/streams';
import { memberOfCookies } from './memberOfCookies';
import { type Call, route } from './route';
import { Reply } from './send';

const MS = 1000;

const pageOf = (url: string) => `<!doctype html>
<meta charset="utf-8">
<title>Film</title>
<style>body { margin: 0; background: black } video { width: 100%; height: 100vh }</style>
<video controls src="${url}"></video>`;

/** Ids are easy to guess, so without a session a video must be in a public room, for embedding. */
function mayWatch(call: Call, id: number): boolean {
  const { store } = call;
  const member = memberOfCookies(call);
  if (member && maySeeAttachment(store, id, member)) return true;
  return postsWith(store, id).some(
    (post) =>
      isCurrent(post) &&
      store.rooms.get(post.roomId ?? 0)?.isPrivate === false &&
      offersEmbed(store, post, id),
  );
}

export const videoRoutes = [
  // Only `getAttachment` hands out signatures, to members who may see the video.
  route('GET /streams/:id/:name', ({ store, params: { id, name = '' }, query }) => {
    if (!isSigned(Number(id), name, query)) return new Reply(403, { error: 'Invalid signature' });
    const file = store.streams.get(Number(id))?.get(name);
    if (!file) return new Reply(404, { error: 'No such file' });
    return new Reply(200, file.read(), { 'Content-Type': file.type });
  }),

  // A standalone player page, for embedding a shared video on another site.
  route('GET /views', (call) => {
    const video = call.store.attachments.get(Number(call.query.get('share_video')));
    if (!video?.type.startsWith('video/') || !mayWatch(call, video.id))
      return new Reply(404, { error: 'No such film' });
    return new Reply(200, pageOf(video.url), { 'Content-Type': 'text/html; charset=utf-8' });
  }),

  // CSV of who watched a video. Requires access to the video.
  route('GET /csv_of_analytics/0/videos/:id', (call) => {
    const { store } = call;
    const member = memberOfCookies(call);
    if (!member) return new Reply(401, { error: 'Please sign in' });

    const id = Number(call.params.id);
    if (!maySeeAttachment(store, id, member)) return new Reply(404, { error: 'No such film' });
    const rows = store.videosStarted
      .of(id)
      .map(([memberId, at]) => [
        store.members.get(memberId)?.displayName,
        new Date(at * MS).toISOString(),
      ]);
    return new Reply(200, `\uFEFF${csvOf([['Name', 'Last watched'], ...rows])}`, {
      'Content-Type': 'text/csv; charset=utf-8',
      'Content-Disposition': `attachment; filename="film-${id}.csv"`,
    });
  }),
];
