import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { expect, test } from 'vitest';
import { PostMode } from '../PostContext/types';
import { shouldShow } from './shouldShow';

const { view, add, edit, search } = PostMode;

test.each<[FormField['security'], PostMode[]]>([
  ['all', [view, add, edit, search]],
  ['owners_only', []],
  ['owners_only_view', [add, edit, search]],
  ['owners_only_create_edit', [view, search]],
])(
  'a field with security "%s" is shown to members in the modes %j, and always to owners',
  (security, modes) => {
    const field = { name: 'a', type: 'input', security, saved: null };
    const shown = (isAdmin: boolean) =>
      Object.values(PostMode).filter((mode) => shouldShow({ ...field, mode, isAdmin }));
    expect(shown(false).sort()).toEqual([...modes].sort());
    expect(shown(true)).toHaveLength(4);
  },
);

test("with a saved post, search mode shows only that post's fields", () => {
  const saved = { id: 1, content: { form: { place: { value: 'x' } } } } as KnownPost;
  const isShown = (name: string, type = 'input') =>
    shouldShow({ name, type, saved, mode: search, isAdmin: true, security: 'all' });
  expect([
    isShown('place'),
    isShown('other'),
    isShown('viewer_input'),
    isShown('a', 'label'),
  ]).toEqual([true, false, true, true]);
});
