import { inEnglish } from './inEnglish';
import type { PhraseId } from './PhraseId';
import type { TranslateOptions } from './translator';

/** An error from a function that can't translate. `useErrorText` words it for the member. */
export class PhraseError extends Error {
  override name = 'Error';
  constructor(
    readonly id: PhraseId,
    readonly values?: TranslateOptions,
  ) {
    super(inEnglish(id, values));
  }
}
