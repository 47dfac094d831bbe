import type { ModalOptions } from './ModalOptions';
import { ModalType } from './ModalType';

/** One open dialog. */
export interface ModalStackEntry {
  /** Distinguishes dialogs of the same type. */
  id: number;
  modalType?: ModalType;
  modalProps: ModalOptions;
  modalBodyProps: object;
  /** The path at which it was opened. */
  path?: string;
}

export interface ModalStack {
  /** Bottom first. */
  entries: readonly ModalStackEntry[];
  /** The path at which the latest dialog was opened if it is an iframe dialog, else empty. */
  modalHasRoute: string;
}

export type ModalStackChange =
  | { type: 'open'; entry: ModalStackEntry; path: string }
  | { type: 'closeTop' }
  | { type: 'closeOwn'; id: number; rendered: ModalStack['entries'] }
  /** Without a path, it applies to the dialogs of every path. */
  | { type: 'leave'; path?: string }
  | { type: 'clear' };

export const noModals: ModalStack = { entries: [], modalHasRoute: '' };

/** Some dialogs must be answered, wherever one is. An iframe dialog always belongs to its path. */
export const survivesNavigation = ({ modalType, modalProps }: ModalStackEntry) =>
  modalProps.permanent === true && modalType !== ModalType.iframe;

/**
 * Reducer for the dialog stack. `closeOwn` works on the last rendered stack (`rendered`), so that
 * together with a `closeTop` from the same click it removes one dialog, not two. A dialog below the
 * top only hides itself; its entry stays until a `closeTop`.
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
      return change.rendered.at(-1)?.id === change.id
        ? { ...stack, entries: change.rendered.slice(0, -1) }
        : stack;
    case 'leave': {
      const entries = stack.entries.filter(
        (entry) => entry.path === change.path || survivesNavigation(entry),
      );
      return entries.length < stack.entries.length ? { ...stack, entries } : stack;
    }
    case 'clear':
      return noModals;
  }
}
