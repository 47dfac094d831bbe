import { wordsOf } from './byName';

/** A parsed search string, such as "form_id_i=4&q=blue+tins&adv_loops=3,7". */
export interface Search {
  keyword: string;
  /** The keyword's words, without case and accents. */
  words: string[];
  /** 0 for all forms. */
  formId: number;
  byRelevance: boolean;
  /** Every other term: form fields by name, and the `adv_` options. */
  filters: Map<string, string>;
}

/** Clients escape only some values, so invalid escapes are taken literally. */
export function decoded(text: string): string {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

export const keywordSearch = (keyword: string): Search => ({
  keyword,
  words: wordsOf(keyword),
  formId: 0,
  byRelevance: true,
  filters: new Map(),
});

export function parseSearch(searchValue: string): Search {
  const terms = new Map<string, string>();
  // Field values aren't escaped, so an "&" ends one only before another term or at the end.
  for (const term of searchValue.split(/&(?=[^&]*=|&|$)/)) {
    const [name, ...value] = term.split('=');
    const text = decoded(value.join('=')).trim();
    // `txt_` terms only carry a label for the client.
    if (name && text && !name.startsWith('txt_')) terms.set(name, text);
  }
  const { q = '', form_id_i, adv_sort_relevance, ...filters } = Object.fromEntries(terms);
  return {
    ...keywordSearch(q),
    formId: Number(form_id_i) || 0,
    byRelevance: isOn(adv_sort_relevance),
    filters: new Map(Object.entries(filters)),
  };
}

export const isOn = (value?: string) => !!value && value !== '0' && value !== 'false';

/** Splits "a||b" and "a || b". */
export const choicesIn = (value: string) => value.split('||').map((choice) => choice.trim());

/** Splits "1,2" and "1 || 2". */
export const idsIn = (value: string) => (value.match(/\d+/g) ?? []).map(Number);

/** The bounds of "[a TO b]"; an open bound is undefined. */
export function boundsOf(range: string): (string | undefined)[] {
  const bounds = range.replace(/[[\]]/g, '').split('TO');
  return bounds.map((bound) => bound.trim().replace(/^\*$/, '') || undefined);
}
