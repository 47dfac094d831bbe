import type { Context } from '../context';
import { publishedComments } from './comments';
import { visiblePost } from './readPosts';

export interface TranslationInput {
  postId: number;
  languageTo: string;
  limit?: number | null;
}

const TEXT_FIELDS = ['input', 'input_long'];

/**
 * A fake translation service: prefixes each text with the target language and keeps the
 * original ids. Everything counts as written in English.
 */
export function translated(context: Context, { postId, languageTo, limit }: TranslationInput) {
  const post = visiblePost(context, postId);
  const inLanguage = (text: string) =>
    languageTo === 'en' || !text ? text : text.replace(/^((?:<[^>]*>)*)/, `$1[${languageTo}] `);
  const comments = publishedComments(context.store, post.id, context.member).slice(
    0,
    limit ?? undefined,
  );
  const fields = context.store.forms.get(post.formId)?.fields ?? [];
  const isText = (name: string) =>
    fields.some((field) => field.name === name && TEXT_FIELDS.includes(field.type));
  const form = Object.entries(post.form).map(([name, entry]) => {
    const value =
      isText(name) && typeof entry.value === 'string' ? inLanguage(entry.value) : entry.value;
    return [name, { ...entry, value }];
  });
  return {
    post: { ...post, title: inLanguage(post.title), form: Object.fromEntries(form) },
    comments: comments.map((comment) => ({ ...comment, body: inLanguage(comment.body) })),
  };
}
