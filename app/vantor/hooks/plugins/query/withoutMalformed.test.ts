import { expect, test } from 'vitest';
import { withoutMalformed } from './withoutMalformed';

test.each([
  ['HomeBlurb', { html: {}, extra: {} }, { extra: {} }],
  ['MenuLink', { routeAlias: 5, params: [null], iconUrl: null }, { iconUrl: null }],
  ['CalendarDefaultView', { viewType: 'year', location: 'all' }, { location: 'all' }],
  ['PostLanguageTranslator', { selectedLanguages: [{ value: 'de', label: {} }] }, {}],
  ['HomePage', { content: {}, isNewDesign: true }, { isNewDesign: true }],
  ['HomeFeedApps', [null, { t: 'room', id: 1 }], [{ t: 'room', id: 1 }]],
  ['MemberListExport', { html: 5 }, { html: 5 }],
])('%s reads %j as %j', (type, stored, read) => {
  expect(withoutMalformed(type, stored)).toEqual(read);
});

test('sound options keep their identity, so that a link is not opened again', () => {
  const options = { url: '/a', params: [{ name: 'id', value: 'id' }] };
  expect(withoutMalformed('MenuLink', options)).toBe(options);
});
