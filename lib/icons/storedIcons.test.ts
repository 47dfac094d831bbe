import { faUser as faUserRegular } from '@fortawesome/free-regular-svg-icons';
import { faLock, fas, faUser } from '@fortawesome/free-solid-svg-icons';
import { expect, it, vi } from 'vitest';
import { iconAliases } from './iconAliases';
import { getIcon, loadIcon } from './iconStore';
import { iconInStyle } from './iconStyle';
import { systemIcons } from './systemIcons';

const line = vi.hoisted(() => ({ isCut: false }));

// Stands in for the icon files, which exist only in a build.
vi.mock('virtual:stored-icons', () => ({
  fetchIcon: async (name: string) => {
    if (line.isCut) throw new Error('Offline');
    if (!fas[name]) throw new Error('Not found');
    return { solid: fas[name] };
  },
}));

const outlineOf = (name: string) => systemIcons[name]?.solid ?? fas[name];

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
  ['../index', undefined],
  ['', undefined],
])('the stored key %s resolves to %s', async (key, name) => {
  await loadIcon(key);
  const icon = getIcon(key);
  expect(icon?.solid ?? icon).toEqual(name ? outlineOf(name) : null);
});

it('a key that is too long for an icon is not looked for', async () => {
  const key = `fa${'A'.repeat(20_000)}`;
  await loadIcon(key);
  expect(getIcon(key)).toBeNull();
});

it('an icon that failed to load comes back with the line', async () => {
  line.isCut = true;
  await loadIcon('faAnchor');
  expect(getIcon('faAnchor')).toBeUndefined();
  line.isCut = false;
  window.dispatchEvent(new Event('online'));
  await expect.poll(() => getIcon('faAnchor')).toEqual({ solid: fas.faAnchor });
});

it('every alias points to an existing icon', () => {
  expect(Object.values(iconAliases).filter((name) => !fas[name] && !getIcon(name))).toEqual([]);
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
