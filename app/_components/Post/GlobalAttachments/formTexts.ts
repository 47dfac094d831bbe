import type { usePostContextState } from '../PostContext/PostContext';
import { savedForm, savedValue } from '../PostContext/savedValue';

type Post = Pick<ReturnType<typeof usePostContextState>, 'saved' | 'state'>;

/** The current value of every field that holds text. */
export function formTexts({ saved, state }: Post) {
  const form = state.content?.form;
  return Object.keys({ ...form, ...savedForm(saved) }).flatMap((key) => {
    const text = form?.[key]?.value ?? savedValue(saved, key);
    return text && typeof text === 'string' ? [{ key, text }] : [];
  });
}
