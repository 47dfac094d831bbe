/*
 * Shares the edits that are open or being sent through a context, whose defaults keep nothing and
 * merely add an empty uuid to a sent edit.
 */
import { createContext } from 'react';
import type { OpenEdit, UnsentText } from '../ChatFooter/UnsentText';

type Actions = 'setEdit' | 'sendEdit' | 'findSentEdit' | 'settle' | 'returnEdit';

interface OpenEdits extends Pick<UnsentText, Actions> {
  edits: Map<number, OpenEdit>;
}

/** The messages that are being edited. */
export const OpenEditsContext = createContext<OpenEdits>({
  edits: new Map(),
  setEdit() {},
  sendEdit: (_messageId, edit) => ({ ...edit, uuid: '' }),
  findSentEdit: () => undefined,
  settle() {},
  returnEdit() {},
});
