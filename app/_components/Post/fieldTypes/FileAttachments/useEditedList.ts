import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import { useCallback, useState } from 'react';
import { adopt, withoutDeleted } from './editedList';
import { type EditedFile, type FileItem, savedAttachmentToFileItem } from './FileItem';

/** The editor's own list: the owner's files plus the removed ones that can still be restored. */
export function useEditedList(fileItems: FileItem[], onChange?: (list: EditedFile[]) => void) {
  const [given, setGiven] = useState(fileItems);
  const [list, setList] = useState(() => fileItems.map(savedAttachmentToFileItem));
  if (!isEqual(given, fileItems)) {
    setGiven(fileItems);
    setList(adopt(list, fileItems.map(savedAttachmentToFileItem)));
  }

  const latest = useLatest({ list, onChange });
  const edit = useCallback(
    (change: (list: EditedFile[]) => EditedFile[]) => {
      const next = change(latest.current.list);
      latest.current.list = next;
      setList(next);
      latest.current.onChange?.(withoutDeleted(next));
    },
    [latest],
  );
  return [list, edit] as const;
}
