import { escapeHTML, withoutEntities, withoutTags } from '../plainText';
import { filesOf, formValuesFor } from '../posts/formValues';
import { newestFirst } from '../posts/lists';
import type { Store } from '../store';
import type { Attachment } from '../store/attachments';
import type { Member } from '../store/members';
import type { Newsletter } from '../store/newsletters';
import { isCurrent, isLaterOccurrence, maySeePost, type Post } from '../store/posts';

const MAX_POSTS = 10;
const POSTS_PLACEHOLDER = '[NEWSLETTER_POSTS]';

/** All posts since the last sending, latest first. Look them up once for all readers. */
export const postsToSend = (store: Store, { roomIds, sentUpTo }: Newsletter) =>
  store.posts
    .filter(
      (post) =>
        post.publishedAs > sentUpTo &&
        roomIds.includes(post.roomId ?? 0) &&
        isCurrent(post) &&
        !isLaterOccurrence(post),
    )
    .sort(newestFirst);

/** The latest of them that the reader may see. */
export const digestPosts = (store: Store, posts: Post[], reader: Member) =>
  posts.filter((post) => maySeePost(store, post, reader)).slice(0, MAX_POSTS);

/** A post's fields, with its text in `body`, whatever its form calls it. */
export function digestForm(store: Store, post: Post, reader: Member) {
  const form = formValuesFor(store, post, reader);
  const value = (form.body ?? form.text)?.value ?? '';
  return { ...form, body: { name: 'body', value } };
}

interface Block {
  type?: string;
  values?: {
    text?: string;
    html?: string;
    src?: { url?: string; width?: number | string };
    altText?: string;
    textAlign?: string;
    fontSize?: string;
  };
}

interface Design {
  body?: { rows?: { columns?: { contents?: Block[] }[] }[] };
}

/** An attribute's value, with its quotes. */
const quoted = (value: string) => `"${escapeHTML(value).replaceAll('"', '&quot;')}"`;

function contentHtml({ type, values = {} }: Block): string {
  const { src, altText = '', text, html } = values;
  if (type === 'heading') return `<h1 style="margin:0;font-size:inherit">${text ?? ''}</h1>`;
  if (type !== 'image') return text ?? html ?? '';
  if (!src?.url) return '';
  const look = `max-width:100%;width:${Number(src.width) ? `${Number(src.width)}px` : 'auto'}`;
  return `<img src=${quoted(src.url)} alt=${quoted(altText)} style="${look}">`;
}

function blockHtml(block: Block): string {
  const { textAlign = 'left', fontSize = '14px' } = block.values ?? {};
  const look = `padding:10px;text-align:${textAlign};font-size:${fontSize}`;
  return `<div style=${quoted(look)}>${contentHtml(block)}</div>`;
}

const BODY_LOOK = 'max-width:600px;margin:0 auto;font-family:arial,helvetica,sans-serif';

/** A post's text as HTML without markup. */
const withoutMarkup = (html: unknown) =>
  withoutTags(String(html)).replaceAll('<', '&lt;').replace(/\s+/g, ' ').trim();

function postHtml(store: Store, post: Post, reader: Member): string {
  const author = escapeHTML(store.members.get(post.authorId)?.displayName ?? '');
  return [
    `<h2><a href="${store.url}/posts/${post.id}">${escapeHTML(withoutEntities(post.title))}</a></h2>`,
    `<p>${author}</p><p>${withoutMarkup(digestForm(store, post, reader).body.value)}</p>`,
  ].join('');
}

/** Files can be attached to the mail, but not videos. */
const filesToSend = (store: Store, post: Post, reader: Member) =>
  filesOf(store, post, reader).filter(({ inline, type }) => !inline && !type.startsWith('video/'));

const MAX_MEGABYTES = 10;

const megabytesOf = ({ size }: Attachment) =>
  Number.parseFloat(size) / (size.endsWith('MB') ? 1 : 1000);

/** The names of the attached files: all of them or, if they are too large together, none. */
function attachedNames(files: Attachment[]): string[] {
  const megabytes = files.reduce((sum, file) => sum + megabytesOf(file), 0);
  return megabytes > MAX_MEGABYTES ? [] : files.map(({ name }) => name);
}

/** The stored design with the posts that the reader may see; without one, only the posts. */
export function digestFor(
  store: Store,
  { htmlBodyDesignTemplate, settings }: Newsletter,
  posts: Post[],
  reader?: Member,
) {
  const entries = reader
    ? digestPosts(store, posts, reader).map((post) => ({
        html: postHtml(store, post, reader),
        files: settings.includeAttachments ? filesToSend(store, post, reader) : [],
      }))
    : [];
  const design = htmlBodyDesignTemplate as Design | null;
  const blocks = (design?.body?.rows ?? [])
    .flatMap(({ columns = [] }) => columns.flatMap(({ contents = [] }) => contents))
    .map(blockHtml);
  const body = (design ? blocks.join('') : POSTS_PLACEHOLDER).replace(POSTS_PLACEHOLDER, () =>
    entries.map(({ html }) => html).join(''),
  );
  return {
    isEmpty: entries.length === 0,
    html: `<!doctype html><html><head><meta charset="utf-8"></head><body style="${BODY_LOOK}">${body}</body></html>`,
    files: attachedNames(entries.flatMap(({ files }) => files)),
  };
}
