import { isEqual } from 'app/_helpers/isEqual';
import type { PostEditorState } from './types';

/** Whether a field still has what it was filled in with before its author did anything. */
export function isPreset({ content, presets }: PostEditorState, name: string): boolean {
  const preset = presets?.form?.[name];
  return preset !== undefined && isEqual(content?.form?.[name]?.value, preset.value);
}

/** Whether a new post has any content besides its presets, which are no reason to save a draft. */
export function hasOwnContent(state: PostEditorState): boolean {
  const { title, form = {}, ...others } = state.content ?? {};
  return (
    title !== state.presets?.title ||
    Object.keys(others).length > 0 ||
    Object.keys(form).some((name) => !isPreset(state, name))
  );
}
