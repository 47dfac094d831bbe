import { decodeHTML } from 'lib/decodeHTML';
import type { Compared } from './Compared';

export function hasTitleChanged({ state, saved }: Compared): boolean {
  const title = state.content?.title;
  const savedTitle = saved.content?.title ?? '';
  return title !== undefined && title !== savedTitle && title !== decodeHTML(savedTitle);
}
