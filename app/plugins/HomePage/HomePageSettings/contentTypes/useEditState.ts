import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';

/** Whether a block is being edited. Stopping returns the focus to its edit button. */
export function useEditState() {
  const [isEditing, setIsEditing] = useState(false);
  const editButton = useRef<HTMLButtonElement>(null);
  function stop() {
    flushSync(() => setIsEditing(false));
    editButton.current?.focus();
  }
  return { isEditing, editButton, start: () => setIsEditing(true), stop };
}
