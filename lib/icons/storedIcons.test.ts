import { faUser as faUserRegular } from '@fortawesome/free-regular-svg-icons';
import { faLock, faUser } from '@fortawesome/free-solid-svg-icons';
import { expect, it } from 'vitest';
import { iconAliases } from './iconAliases';
import { isIcon } from './iconStore';
import { iconInStyle } from './iconStyle';
import { nearestName } from './nearestName';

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
])('the stored key %s resolves to %s', (key, name) => {
  expect(nearestName(key, isIcon)).toBe(name);
});

it('every alias points to an existing icon', () => {
  expect(Object.values(iconAliases).filter((name) => !isIcon(name))).toEqual([]);
});

it('derives missing styles from the available outlines', () => {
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
