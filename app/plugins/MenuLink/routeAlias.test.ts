import { expect, test } from 'vitest';
import { aliasError, generateAlias, RESERVED, TAKEN } from './routeAlias';

const others = ['/foo', 'bar', '/created/shop', '/created/shop_2', '/created/'];

test.each([
  ['search', RESERVED],
  ['/Search', RESERVED],
  ['/rooms/abc', RESERVED],
  ['', RESERVED],
  ['/search/', RESERVED],
  ['/rooms/7/a/b/c', RESERVED],
  ['/loops/7', RESERVED],
  ['foo', TAKEN],
  ['/bar', TAKEN],
  ['/Foo/', TAKEN],
  ['/foo/more', undefined],
])('the alias "%s": %s', (alias, error) => expect(aliasError(alias, others)).toBe(error));

test.each([
  ['Sales Portal 2', '/created/sales_portal_2'],
  ['Café Menu!', '/created/caf_menu'],
  ['Shop', '/created/shop_3'],
  ['CustomizeIcons', '/created/customizeicons_2'],
  ['日本', '/created/2'],
])('the label "%s" gives %s', (label, alias) => expect(generateAlias(label, others)).toBe(alias));

test('a link whose alias is a pattern does not make the numbering endless', () =>
  expect(generateAlias('Shop', ['/created/:id'])).toBe('/created/shop'));
