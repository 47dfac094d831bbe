import { faUser as faUserRegular } from '@fortawesome/free-regular-svg-icons';
import { faLock, faUser } from '@fortawesome/free-solid-svg-icons';
import { expect, it } from 'vitest';
import { isIcon } from './iconStore';
import { iconInStyle } from './iconStyle';
import { nearestName } from './nearestName';
import { otherNames } from './otherNames';

it.each([
  ['faTimes', 'faTimes'],
  ['faX', 'faX'],
  ['faChevronDoubleLeft', 'faAnglesLeft'],
  ['faMessageLines', 'faCommentAltLines'],
  ['faUserHeadset', 'faUser'],
  ['faFolder2Open', 'faFolder'],
  ['faABC', undefined],
  ['faNoSuchThing', undefined],
  ['constructor', undefined],
  ['', undefined],
])('the stored key %s is drawn as %s', (key, name) => {
  expect(nearestName(key, isIcon)).toBe(name);
});

it('knows every icon that stands in for another name', () => {
  expect(Object.values(otherNames).filter((name) => !isIcon(name))).toEqual([]);
});

it('makes the styles that the set lacks from the outlines it has', () => {
  expect(iconInStyle('regular', faUser, faUserRegular)).toBe(faUserRegular);
  expect(iconInStyle('regular', faLock).layers).toEqual([
    { path: faLock.icon[4], pen: expect.anything() },
  ]);
  expect(iconInStyle('light', faUser, faUserRegular).layers?.[0]?.path).toBe(faUserRegular.icon[4]);
  expect(iconInStyle('dualTone', faUser, faUserRegular).layers).toEqual([
    { path: faUser.icon[4], secondary: true },
    { path: faUserRegular.icon[4] },
  ]);
});
