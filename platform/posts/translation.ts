import type { Context } from '../context';
import { publishedComments } from './comments';
import { visiblePost } from './readPosts';

export interface TranslationInput {
  postId: number;
  languageTo: string;
  limit?: number | null;
}

/**
 * A fake translation service: prefixes each text with the target language and keeps the
 * original ids.
 */
export function translated(context: Context, { postId, languageTo, limit }: TranslationInput) {
  const post = visiblePost(context, postId);
  const inLanguage = (text: string) => text.replace(/^((?:<[^>]*>)*)/, `$1[${languageTo}] `);
  const comments = publishedComments(context.store, post.id).slice(0, limit ?? undefined);
  const form = Object.entries(post.form).map(([name, entry]) => {
    const value = typeof entry.value === 'string' ? inLanguage(entry.value) : entry.value;
    return [name, { ...entry, value }];
  });
  return {
    post: { ...post, title: inLanguage(post.title), form: Object.fromEntries(form) },
    comments: comments.map((comment) => ({ ...comment, body: inLanguage(comment.body) })),
  };
}
