import type { PhraseId } from './PhraseId';

/** Interpolation values. `_` is the default text, `smart_count` picks the plural form. */
export interface TranslateOptions {
  _?: string;
  smart_count?: number;
  [name: string]: unknown;
}

export type TranslateFunction = (id: PhraseId, options?: TranslateOptions) => string;

const FORM_SEPARATOR = /\s*\|\|\|\|\s*/;
const PLACEHOLDER = /%\{(\w+)\}/g;
const CATEGORIES = ['zero', 'one', 'two', 'few', 'many', 'other'] as const;

/** Falls back to English for an unknown locale; Intl would use the browser's language. */
function pluralRulesOf(locale: string) {
  try {
    return new Intl.PluralRules(Intl.PluralRules.supportedLocalesOf(locale)[0] ?? 'en');
  } catch {
    return new Intl.PluralRules('en');
  }
}

/**
 * Looks up and interpolates phrases. "%{name}" is a placeholder, and "||||" separates the plural
 * forms, in the order of the locale's plural categories. Without a phrase of the server, the default
 * text counts, then our own phrase; in other languages our own first, as default texts are English.
 * An id of the server's that has neither is shown as words, never as an id.
 */
export function createTranslator(
  phrases: Record<string, string>,
  ownPhrases: Record<string, string>,
  locale: string,
): TranslateFunction {
  const rules = pluralRulesOf(locale);
  const { pluralCategories, locale: language } = rules.resolvedOptions();
  const isEnglish = /^en\b/.test(language);
  const order = CATEGORIES.filter((category) => pluralCategories.includes(category));

  const formFor = (forms: string[], count: number | undefined) =>
    (count === undefined ? undefined : forms[order.indexOf(rules.select(count))]) ?? forms.at(-1);

  return (id, options = {}) => {
    const own = ownPhrases[id] ?? options._ ?? id.replaceAll('_', ' ');
    const phrase = phrases[id] ?? ((isEnglish && options._) || own);
    const text = formFor(phrase.split(FORM_SEPARATOR), options.smart_count) ?? phrase;
    return text.replace(PLACEHOLDER, (placeholder, name) => String(options[name] ?? placeholder));
  };
}
