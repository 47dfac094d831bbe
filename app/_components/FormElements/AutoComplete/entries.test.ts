import { inEnglish } from 'app/_translate/inEnglish';
import { getSearchHashtagEntity } from 'app/vantor/hooks/search/searchEntities';
import { expect, test } from 'vitest';
import { generateUnknownOption, getDynamicOptions } from './entries';

interface Given {
  typed?: string;
  tags?: string[];
  loading?: boolean;
  allowCreateOption?: boolean;
}

test.each<[Given, string[]]>([
  [{ typed: 'Tea' }, ['Tea', 'tea']],
  [{ typed: 'tea' }, ['tea']],
  [{ typed: 'Tea', loading: true }, ['Searching...', 'Tea', 'tea']],
  [{ typed: 'Tea', allowCreateOption: false }, ['tea']],
  [{ allowCreateOption: false, tags: [] }, ['No Options']],
])('%j', ({ typed = '', tags = ['tea'], ...given }, labels) => {
  const rows = getDynamicOptions({
    allowCreateOption: true,
    filteredOptions: tags.map((tag) => getSearchHashtagEntity({ tag })),
    createOption: typed ? generateUnknownOption(typed) : null,
    translate: inEnglish,
    ...given,
  });
  expect(rows.map(({ label }) => label)).toEqual(labels);
});
