/** What a lookup may carry: `_` is the default text, `smart_count` picks the plural form. */
export interface TranslateOptions {
  _?: string;
  smart_count?: number;
  [name: string]: unknown;
}

export type TranslateFunction = (id: string, options?: TranslateOptions) => string;

const FORMS = /\s*\|\|\|\|\s*/;
const PLACEHOLDER = /%\{(\w+)\}/g;

/** Which of a phrase's forms a number takes: they stand in the order of the locale's own categories. */
function pluralForm(rules: Intl.PluralRules, forms: string[], count: number) {
  const categories = rules.resolvedOptions().pluralCategories;
  const order = ['zero', 'one', 'two', 'few', 'many', 'other'].filter((name) =>
    categories.includes(name as Intl.LDMLPluralRule),
  );
  return forms[order.indexOf(rules.select(count))] ?? forms.at(-1) ?? '';
}

function rulesOf(locale: string) {
  try {
    return new Intl.PluralRules(locale);
  } catch {
    return new Intl.PluralRules('en');
  }
}

/** Looks phrases up and fills them in. An id without phrase or default text gives itself. */
export function createTranslator(
  phrases: Record<string, string>,
  locale: string,
): TranslateFunction {
  const rules = rulesOf(locale);
  return (id, options = {}) => {
    const phrase = phrases[id] ?? options._ ?? id;
    const forms = phrase.split(FORMS);
    const text =
      options.smart_count === undefined ? phrase : pluralForm(rules, forms, options.smart_count);
    return text.replace(PLACEHOLDER, (placeholder, name) => String(options[name] ?? placeholder));
  };
}
