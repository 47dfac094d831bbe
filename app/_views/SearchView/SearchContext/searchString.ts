import { type FieldChoice, fieldChoices, findChoice } from 'app/_helpers/fieldChoices';
import { decodeFormValue, decodePercent, escapeKeyword } from 'app/_helpers/searchEncoding';
import { hasFlag } from 'app/navigation/HeaderNav/searchUrl';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import {
  DEFAULT_INITIAL_STATE,
  type Filters,
  SearchListView,
  SearchSortType,
  type SearchState,
} from './searchState';

export const FORM_KEY = 'form_id_i';
const KEYWORD_KEY = 'q';
const RELEVANCE_KEY = 'adv_sort_relevance';
const OPEN_RANGE = '[* TO *]';

const isFieldKey = (key: string) => !['', FORM_KEY, KEYWORD_KEY, RELEVANCE_KEY].includes(key);

const getSearchParamsString = (fields: Filters) =>
  [...fields]
    .filter(([, value]) => value && value !== OPEN_RANGE)
    .map(([key, value]) => `${key}=${value}`)
    .join('&');

/**
 * The search string: the request's input, the URL's query and the key of a saved search.
 * Because of the last, its format must not change, not even the trailing "&".
 */
export function buildSearchString({ formId, keyword, sortType, fields }: SearchState) {
  return [
    formId && `${FORM_KEY}=${formId}&`,
    keyword && `${KEYWORD_KEY}=${keyword}${keyword.endsWith('&') ? '' : '&'}`,
    sortType === SearchSortType.relevant && `${RELEVANCE_KEY}=1&`,
    getSearchParamsString(fields),
  ]
    .filter(Boolean)
    .join('');
}

interface SearchLocation {
  search: string;
  hash: string;
  /** Router state. */
  state?: unknown;
}

/**
 * The URL's pairs, with their values still encoded. The search string isn't escaped, so the browser
 * takes everything from its first "#" for the fragment; the two halves are joined again here.
 */
function readPairs({ search, hash }: SearchLocation) {
  const pairs = new Map<string, string>();
  let lastKey = '';
  for (const pair of (search && search.slice(1) + hash).split('&')) {
    const [key = '', ...value] = pair.split('=');
    if (key && !value.length && isFieldKey(lastKey)) {
      // Every term has a "=", so this is the rest of a value such as "R&D".
      pairs.set(lastKey, `${pairs.get(lastKey)}&${pair}`);
    } else {
      lastKey = decodeFormValue(key);
      if (key) pairs.set(lastKey, value.join('='));
    }
  }
  return pairs;
}

/** Form-encodes a keyword, however much of it the browser has encoded. A hashtag stays as it is. */
const normalizeKeyword = (keyword: string) =>
  keyword.startsWith('#') ? keyword : new URLSearchParams(`=${keyword}`).toString().slice(1);

/**
 * Other links write a space as "+", but we leave a typed "+" as it is. It is taken as typed at
 * either end of the value ("C++"), or if the value spells its spaces otherwise ("Tea%20+%20milk").
 */
const decodeFieldValue = (value: string) =>
  /^\+|\+$| |%20/.test(value) ? decodePercent(value) : decodeFormValue(value);

const cleanFieldValues = (pairs: ReadonlyMap<string, string>): Filters =>
  new Map(
    [...pairs]
      .filter(([key]) => isFieldKey(key))
      .map(([key, value]) => [key, decodeFieldValue(value)]),
  );

/** The search in a URL, or undefined if it holds none. */
export function readSearch(location: SearchLocation): SearchState | undefined {
  const pairs = readPairs(location);
  const formId = pairs.get(FORM_KEY);
  const keyword = normalizeKeyword(pairs.get(KEYWORD_KEY) ?? '');
  const isByRelevance = Boolean(pairs.get(RELEVANCE_KEY));
  const fields = cleanFieldValues(pairs);
  if (!formId && !keyword && !isByRelevance && !fields.size) return undefined;
  return {
    formId,
    keyword,
    fields,
    viewType: SearchListView.results,
    sortType: isByRelevance ? SearchSortType.relevant : SearchSortType.recent,
    extraFieldProps: {},
  };
}

/** A choice as the form stores it if it is spelled out, and the other way round. */
const respellChoice = (choices: readonly FieldChoice[]) => (text: string) => {
  const choice = findChoice(choices, text);
  if (!choice) return text;
  return choice.value === text ? choice.label : choice.value;
};

/**
 * The same search in the other spelling: a keyword is "two words" as typed and "two+words" after a
 * trip through the URL, a form's choice "two%20words" and then "two words". It may have been saved
 * under either.
 */
export function respelledSearchString(
  state: SearchState,
  form: readonly Pick<FormField, 'name' | 'values'>[],
) {
  const typed = escapeKeyword(decodeFormValue(state.keyword));
  const keyword = typed === state.keyword ? normalizeKeyword(typed) : typed;
  const fields = new Map(state.fields);
  for (const { name, values } of form) {
    const value = fields.get(name);
    if (typeof value !== 'string') continue;
    fields.set(
      name,
      value
        .split('||')
        .map(respellChoice(fieldChoices(values)))
        .join('||'),
    );
  }
  return buildSearchString({ ...state, keyword, fields });
}

/** Whether another screen navigated here with the router state `{ reset: true }`. */
export const isReset = (location: SearchLocation) => hasFlag(location, 'reset');

/** A reset searches all forms with the URL's filters, and keeps the sort order. */
export function resetSearch({ sortType }: SearchState, location: SearchLocation): SearchState {
  const pairs = readPairs(location);
  return {
    ...DEFAULT_INITIAL_STATE,
    keyword: escapeKeyword(decodeFormValue(pairs.get(KEYWORD_KEY) ?? '')),
    fields: cleanFieldValues(pairs),
    viewType: SearchListView.results,
    sortType,
  };
}

/** The state that the screen opens with. */
export function openingSearch(location: SearchLocation) {
  const state = readSearch(location) ?? DEFAULT_INITIAL_STATE;
  return isReset(location) ? resetSearch(state, location) : state;
}
