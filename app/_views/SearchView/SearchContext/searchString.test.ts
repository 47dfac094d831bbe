/*
 * Checks the search string in both directions: actions replayed through the real reducer are
 * written out, and URLs are read back into states. The round trips pass through a real `URL`, so
 * its percent-encoding and its cut at the first "#" take part in them.
 */
import { decodeFormValue, escapeKeyword } from 'app/_helpers/searchEncoding';
import { expect, test } from 'vitest';
import { DEFAULT_INITIAL_STATE, type SearchAction, searchReducer } from './searchState';
import { buildSearchString, readSearch, resetSearch, respelledSearchString } from './searchString';

const form = (formId: number): SearchAction => ({ type: 'setFormId', formId });
const keyword = (text: string): SearchAction => ({ type: 'updateKeyword', keyword: text });
const set = (key: string, value: string | number | boolean): SearchAction => ({
  type: 'updateFields',
  fieldUpdates: { [key]: value },
});
const recent: SearchAction = { type: 'setListSort', sortType: 'recent' };
/**
 * The default state sorts by relevance, so a case that expects no `adv_sort_relevance` starts with
 * `recent`.
 */
const after = (actions: SearchAction[]) => actions.reduce(searchReducer, DEFAULT_INITIAL_STATE);
const url = (query: string) => new URL(`https://example.test/search${query}`);

// A key keeps its first place through later updates: `b` is set to "x", then emptied, then set to
// a range after `7`, and still comes before `7`. Changing the form drops the filters chosen before
// it.
test.each<[string, SearchAction[]]>([
  ['adv_sort_relevance=1&', []],
  ['', [recent, set('a', 0), set('b', false), set('c', '[* TO *]')]],
  [
    'form_id_i=12&q=two words&adv_sort_relevance=1&adv_has_image=1',
    [form(12), keyword('two words'), set('adv_has_file', 0), set('adv_has_image', 1)],
  ],
  ['q=a&', [recent, keyword('a&')]],
  [
    'b=[1 TO *]&7=true',
    [recent, set('b', 'x'), set('b', ''), set('7', true), set('b', '[1 TO *]')],
  ],
  ['form_id_i=2&', [recent, set('adv_members', '4'), form(2)]],
])('builds "%s"', (expected, actions) => {
  expect(buildSearchString(after(actions))).toBe(expected);
});

// A repeated key keeps its first place but takes its last value, as `a` does, and a pair with an
// empty key is dropped. Here `b=0` survives, because a value read from the URL is the string "0",
// which is truthy, unlike the number 0 above.
test.each([
  ['', undefined],
  ['?q=', undefined],
  ['#top', undefined],
  ['?adv_sort_relevance=1', 'adv_sort_relevance=1&'],
  ['?q=two%20words', 'q=two+words&'],
  ['?q=#news', 'q=#news&'],
  ['?q=#news&adv_sort_relevance=1&adv_loops=2', 'q=#news&adv_sort_relevance=1&adv_loops=2'],
  ['?a=1&=x&b=0&a=%5B1+TO+2%5D&c=1%2B1&d=%E9', 'a=[1 TO 2]&b=0&c=1+1&d=%E9'],
  ['?q=&form_id_i=3&txt_cc=Jun', 'form_id_i=3&txt_cc=Jun'],
])('reads "%s" as %s', (query, expected) => {
  const state = readSearch(url(query));
  expect(state && buildSearchString(state)).toBe(expected);
});

test.each(['R&D', '100%', 'C++', 'C# tips', '#café', 'a=b', '%26'])(
  'the keyword "%s" and the filters after it survive the URL',
  (text) => {
    // The "#" in the filter puts at least the end of the query into the fragment, so the test
    // fails unless the two halves are joined again.
    const state = after([keyword(escapeKeyword(text)), set('size', 'S || #2')]);
    const read = readSearch(url(`?${buildSearchString(state)}`));
    expect(decodeFormValue(read?.keyword ?? '')).toBe(text);
    expect(read).toMatchObject({ fields: state.fields, sortType: 'relevant' });
  },
);

test.each(['R&D', 'Tea & milk&more', 'C++', '+49', 'Tea + milk', '100% done', 'C:\\new'])(
  'the filter value "%s" survives the URL',
  (text) => {
    // "Tea & milk&more" is split at both "&" and put together again, as its later parts have no
    // "=". The filter after it checks that the next key ends the value.
    const state = after([set('topic', text), set('size', 'S')]);
    expect(readSearch(url(`?${buildSearchString(state)}`))?.fields).toEqual(state.fields);
  },
);

// The URL's form 3 is ignored just as the old form 2 is dropped. The relevance order comes from
// the old state, since this URL has no sort key.
test('a reset replaces the form and the filters, and keeps the order', () => {
  const state = resetSearch(after([form(2), set('a', 1)]), url('?form_id_i=3&adv_members=4'));
  expect(buildSearchString(state)).toBe('adv_sort_relevance=1&adv_members=4');
});

test.each([
  ['two words', 'Tills%2C%20scanners||Tea', 'q=two+words&about=Tills, scanners||Tea'],
  ['two+words', 'Tills, scanners||Tea', 'q=two words&about=Tills%2C%20scanners||Tea'],
])('"%s" and the choice "%s" are respelled', (words, choice, respelled) => {
  // The two cases are each other's reverse. "Tea" is spelled the same either way, so only the
  // other choice changes.
  const state = { ...after([recent, set('about', choice)]), keyword: words };
  const form = [{ name: 'about', values: 'Tea,Tills%2C%20scanners' }];
  expect(respelledSearchString(state, form)).toBe(respelled);
});
