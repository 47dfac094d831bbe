/*
 * Checks which tiles a config and the member's menu yield, and which link ids stand for a room.
 */
import { roomIdOfLink } from 'app/vantor/hooks/shared/roomLinkId';
import { expect, test } from 'vitest';
import { resolveItems } from './resolveItems';

const menu = {
  l1: { id: 'l1', __typename: 'Link', linkFormType: 'room' },
  plugin2: { id: 'plugin2', __typename: 'Link', linkFormType: 'plugin' },
};

// `gone` isn't in the menu and yields no tile. The global flag turns a room into a plain link even
// if the item's own flag is false.
test.each([
  [{ items: [{ id: 'plugin2' }, { id: 'gone' }, { id: 'l1' }] }, ['link', 'room']],
  [{ items: [{ id: 'l1', hideFolders: true }] }, ['link']],
  [{ items: [{ id: 'l1', hideFolders: false }], globalHideFolders: true }, ['link']],
  [{}, []],
])('%j has the tiles %j', (config, tiles) => {
  expect(resolveItems({ config }, menu).map(({ linkType }) => linkType)).toEqual(tiles);
});

test('only a room link lists folders', () => {
  expect(['l42', 'x7', 'l7b'].map(roomIdOfLink)).toEqual([42, undefined, undefined]);
});
