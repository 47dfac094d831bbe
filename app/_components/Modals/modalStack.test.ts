import { expect, it } from 'vitest';
import { ModalType } from './ModalType';
import {
  changeModalStack,
  type ModalStackChange,
  type ModalStackEntry,
  noModals,
} from './modalStack';

const dialog = (id: number, modalType: ModalType = ModalType.information): ModalStackEntry => ({
  id,
  modalType,
  modalProps: {},
  modalBodyProps: {},
});
const open = (id: number, modalType?: ModalType): ModalStackChange => ({
  type: 'open',
  entry: dialog(id, modalType),
  path: '/here',
});
const closeTop: ModalStackChange = { type: 'closeTop' };
const closeOwn = (id: number, ...rendered: number[]): ModalStackChange => ({
  type: 'closeOwn',
  id,
  rendered: rendered.map((entry) => dialog(entry)),
});

it.each<[string, ModalStackChange[], number[]]>([
  ['opens on top', [open(1), open(2)], [1, 2]],
  ['closes nothing when nothing is open', [closeTop], []],
  ['replaces the top in one action', [open(1), open(2), closeTop, open(3)], [1, 3]],
  ['closes the top dialog itself', [open(1), open(2), closeOwn(2, 1, 2)], [1]],
  ['closeTop plus closeOwn removes only one', [open(1), open(2), closeTop, closeOwn(2, 1, 2)], [1]],
  ['keeps the entry of one closed below the top', [open(1), open(2), closeOwn(1, 1, 2)], [1, 2]],
  [
    'lets a dialog close itself before its successor opens',
    [open(1), closeOwn(1, 1), open(2)],
    [2],
  ],
  ['closes dialogs on navigation', [open(1), { type: 'leave', path: '/there' }], []],
  [
    'closes an iframe dialog on navigation after another lay over it',
    [open(1, ModalType.iframe), open(2), closeTop, { type: 'leave', path: '/there' }],
    [],
  ],
  ['ignores closeOwn from a removed dialog', [open(2), closeOwn(1, 2)], [2]],
])('%s', (_case, changes, ids) => {
  expect(changes.reduce(changeModalStack, noModals).entries.map(({ id }) => id)).toEqual(ids);
});

it('remembers the path of an iframe dialog until another type opens', () => {
  const framed = changeModalStack(noModals, open(1, ModalType.iframe));
  expect(changeModalStack(framed, closeTop).modalHasRoute).toBe('/here');
  expect(changeModalStack(framed, open(2)).modalHasRoute).toBe('');
});
