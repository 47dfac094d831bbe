import { en } from 'lib/phrases/en';
import type { PhraseId } from './PhraseId';
import { createTranslator, type TranslateOptions } from './translator';

const inEnglish = createTranslator({}, en, 'en');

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
