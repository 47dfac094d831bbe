import { createTranslator } from 'app/_translate/translator';
import { en } from 'lib/phrases/en';

/** Our own phrases in English, for functions that are handed `translate`. */
export const english = createTranslator({}, en, 'en');
