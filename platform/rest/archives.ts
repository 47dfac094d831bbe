/*
 * Packs the files attached to a post, or to one of its comments, into a single download. The
 * request has to yield a member, then a post that this member may see, then the owner of the
 * files; each failed step ends with an error reply before a file is touched.
 */
import { publishedComments } from '../posts/comments';
import { fileOpened } from '../posts/material';
import { fileAt } from '../store/files';
import { maySeePost } from '../store/posts';
import { zipOf } from '../zip';
import { memberOfQuery } from './memberOfQuery';
import { route } from './route';
import { Reply } from './send';

/** ZIP of a post's or comment's files. The browser opens the URL, so it has the session keys. */
export const archiveRoutes = [
  route('GET /zip/:id/atoms.json', (call) => {
    const { store, params, query, headers, publish } = call;
    const member = memberOfQuery(call);
    if (!member) return new Reply(401, { error: 'Please sign in' });

    const post = store.posts.get(Number(params.id));
    // A missing post and a hidden one get the same reply, so the caller can't tell which it is.
    if (!post || !maySeePost(store, post, member)) return new Reply(404, { error: 'No such post' });
    const owner = query.has('comment_id')
      ? publishedComments(store, post.id, member).find(
          ({ id }) => id === Number(query.get('comment_id')),
        )
      : post;
    if (!owner) return new Reply(404, { error: 'No such comment' });
    const files = store.attachments.pick(owner.attachmentIds);
    const reader = { store, member, publish, userAgent: headers['user-agent'] };
    // Each attachment is reported as opened, as the archive delivers its contents.
    for (const file of files) fileOpened(reader, file);
    const entries = files.flatMap(({ id, name, url }) => {
      const file = fileAt(store, url);
      // The id keeps files of equal name apart, and slashes would create folders: file 12 called
      // 'a/b.pdf' becomes '12 a-b.pdf'. Attachments without a stored file are left out.
      return file ? [{ name: `${id} ${name.replace(/[\\/]/g, '-')}`, bytes: file.read() }] : [];
    });
    return new Reply(200, zipOf(entries), {
      'Content-Type': 'application/zip',
      'Content-Disposition': `attachment; filename="post-${post.id}.zip"`,
    });
  }),
];
