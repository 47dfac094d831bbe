import { isEqual } from 'app/_helpers/isEqual';
import type { FormEntries, PostEditorState, PresetEntry } from './types';

/** Whether a field still has what it was filled in with before its author did anything. */
export function isPreset({ content, presets }: PostEditorState, name: string): boolean {
  const preset = presets?.form?.[name];
  return preset !== undefined && isEqual(content?.form?.[name]?.value, preset.value);
}

/** What the author has replaced is no preset any more, even if they choose the same value again. */
export function withoutReplacedPresets(state: PostEditorState): PostEditorState {
  const { form } = state.presets ?? {};
  if (!form || Object.keys(form).every((name) => isPreset(state, name))) return state;
  const left = Object.entries(form).filter(([name]) => isPreset(state, name));
  return { ...state, presets: { ...state.presets, form: Object.fromEntries(left) } };
}

export const asDefaults = (form: FormEntries): Record<string, PresetEntry> =>
  Object.fromEntries(
    Object.entries(form).map(([name, entry]) => [name, { ...entry, isDefault: true }]),
  );

/** For a post that gets another form, which may have a field of the same name. */
export function withoutDefaults(state: PostEditorState): PostEditorState {
  const { form = {} } = state.presets ?? {};
  if (!Object.values(form).some(({ isDefault }) => isDefault)) return state;
  const rest = (entries: FormEntries) =>
    Object.fromEntries(Object.entries(entries).filter(([name]) => !form[name]?.isDefault));
  return {
    ...state,
    content: { ...state.content, form: rest(state.content?.form ?? {}) },
    presets: { ...state.presets, form: rest(form) },
  };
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
