import { en } from 'lib/phrases/en';
import { createTranslator } from './translator';

/** Translates our own phrases without a provider, and so without the member's language. */
export const inEnglish = createTranslator({}, en, 'en');
