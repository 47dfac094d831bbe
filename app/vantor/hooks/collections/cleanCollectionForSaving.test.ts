import { expect, test } from 'vitest';
import { cleanCollectionForSaving } from './cleanCollectionForSaving';

test('type names are dropped at every level, and audiences become integer ids', () => {
  const item = { itemId: 'l4', type: 'room', hideFolders: true };
  const stored = {
    __typename: 'Collection',
    id: 3,
    value: 'Sales',
    svgIcon: { __typename: 'SvgIcon', name: 'faBook' },
    config: {
      __typename: 'CollectionConfig',
      groupsAllowed: [
        { id: 'group-12', label: 'Picked' },
        { __typename: 'CollectionGroup' as const, id: 7, type: 'group', name: 'Stored' },
      ],
      items: [{ __typename: 'CollectionItem', ...item }],
    },
  };
  expect(cleanCollectionForSaving(stored)).toEqual({
    id: 3,
    value: 'Sales',
    svgIcon: { name: 'faBook' },
    config: { groupsAllowed: [12, 7], items: [item] },
  });
});

test('a new collection is sent with a null id and only what was set', () => {
  const fields = { value: 'Sales', config: { items: [] } };
  expect(cleanCollectionForSaving({ id: '7e1c-4a', ...fields })).toEqual({ id: null, ...fields });
});
