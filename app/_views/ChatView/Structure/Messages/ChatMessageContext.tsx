/*
 * Shares one message's edit mode between its content and its menus; the hook throws outside a
 * provider.
 */
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { OpenEditsContext } from './OpenEditsContext';

interface EditState {
  editMode: boolean;
  setEditMode: (editMode: boolean) => void;
}

const ChatMessageContext = createContext<EditState | null>(null);

/** Whether one message is being edited. */
export function ChatMessageContextProvider({
  messageId,
  children,
}: {
  messageId: number;
  children: ReactNode;
}) {
  const { edits } = useContext(OpenEditsContext);
  // Read only on mount: a message that remounts with an open edit starts in edit mode, and later
  // changes to the map don't switch it.
  const [editMode, setEditMode] = useState(edits.has(messageId));
  const value = useMemo(() => ({ editMode, setEditMode }), [editMode]);
  return <ChatMessageContext value={value}>{children}</ChatMessageContext>;
}

export function useChatMessageContext() {
  const context = useContext(ChatMessageContext);
  if (!context) throw new Error('A message needs a ChatMessageContextProvider');
  return context;
}
