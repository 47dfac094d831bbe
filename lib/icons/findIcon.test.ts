import { far } from '@fortawesome/free-regular-svg-icons';
import { fas } from '@fortawesome/free-solid-svg-icons';
import { expect, it } from 'vitest';
import { findIcon, findNearestIcon, type IconSet } from './findIcon';
import { otherNames } from './otherNames';
import { systemIcons } from './systemIcons';

const set: IconSet = { solid: { ...fas, ...systemIcons.solid }, regular: far };

it.each([
  ['faTimes', 'xmark'],
  ['faSortAlphaDown', 'arrow-down-a-z'],
  ['faTachometerAltFast', 'gauge-high'],
  ['faChevronDoubleLeft', 'angles-left'],
  ['faCommentAltLines', 'comment-alt-lines'],
  ['faUserHeadset', 'user'],
  ['faFolder2Open', 'folder'],
  ['faNoSuchThing', undefined],
  ['constructor', undefined],
  ['', undefined],
])('finds the icon for the stored name %s', (key, name) => {
  expect(findNearestIcon(set, key, 'solid')?.iconName).toBe(name);
});

it('knows every icon that stands in for another name', () => {
  const lost = Object.keys(otherNames).filter((key) => !findIcon(set, key));
  expect(lost).toEqual([]);
});

it('makes the styles that the set lacks from the outlines it has', () => {
  expect(findIcon(set, 'faUser')).toBe(far.faUser);
  expect(findIcon(set, 'faLock')?.layers).toEqual([
    { path: fas.faLock?.icon[4], pen: expect.anything() },
  ]);
  expect(findIcon(set, 'faUser', 'light')?.layers?.[0]?.path).toBe(far.faUser?.icon[4]);
  expect(findIcon(set, 'faUser', 'dualTone')?.layers).toEqual([
    { path: fas.faUser?.icon[4], secondary: true },
    { path: far.faUser?.icon[4] },
  ]);
});
