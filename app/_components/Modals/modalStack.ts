import type { ModalOptions } from './ModalOptions';
import { ModalType } from './ModalType';

/** One open dialog. */
export interface ModalStackEntry {
  /** Tells two dialogs of one kind apart. */
  id: number;
  modalType?: ModalType;
  modalProps: ModalOptions;
  modalBodyProps: object;
  /** The address at which it was opened. */
  path?: string;
}

export interface ModalStack {
  /** Bottom first. */
  entries: readonly ModalStackEntry[];
  /** The address at which the latest dialog was opened if that is a framed page, else empty. */
  modalHasRoute: string;
}

export type ModalStackChange =
  | { type: 'open'; entry: ModalStackEntry; path: string }
  | { type: 'closeTop' }
  | { type: 'closeOwn'; id: number; drawn: ModalStack['entries'] }
  | { type: 'leave'; path: string }
  | { type: 'clear' };

export const noModals: ModalStack = { entries: [], modalHasRoute: '' };

/** A framed page closes by a rule of its own, and a permanent dialog waits for its answer. */
const outlivesAddress = ({ modalType, modalProps }: ModalStackEntry) =>
  modalType === ModalType.iframe || modalProps.permanent;

/**
 * The dialogs after one change. A dialog that closes itself goes by the stack that its user saw
 * (`drawn`): together with a `closeTop` of the same click it takes one dialog away, not two. Below
 * the top it only hides, and its entry waits for a `closeTop`.
 */
export function changeModalStack(stack: ModalStack, change: ModalStackChange): ModalStack {
  switch (change.type) {
    case 'open': {
      const { entry, path } = change;
      return {
        entries: [...stack.entries, { ...entry, path }],
        modalHasRoute: entry.modalType === ModalType.iframe ? path : '',
      };
    }
    case 'closeTop':
      return stack.entries.length ? { ...stack, entries: stack.entries.slice(0, -1) } : stack;
    case 'closeOwn':
      return change.drawn.at(-1)?.id === change.id
        ? { ...stack, entries: change.drawn.slice(0, -1) }
        : stack;
    case 'leave': {
      const entries = stack.entries.filter(
        (entry) => entry.path === change.path || outlivesAddress(entry),
      );
      return entries.length < stack.entries.length ? { ...stack, entries } : stack;
    }
    case 'clear':
      return noModals;
  }
}
