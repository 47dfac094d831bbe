import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useRef } from 'react';
import { PostMode } from '../PostContext/types';
import { useLiveState } from '../PostContext/useLiveState';
import {
  type PendingAction,
  type PendingFileItem,
  pendingUploads,
  readyToJoin,
  uploadsOf,
} from './pendingUploads';

interface InFlightAttachments {
  pendingFileItems: PendingFileItem[];
  /** Finished uploads that have not joined their list yet count too. */
  hasPendingFileUploads: boolean;
  addPendingFileItems: (items: PendingFileItem[]) => void;
  removePendingFileItem: (id: string) => void;
  /** Marks an upload as finished. */
  setPendingFileItemForRemoval: (finished: { id: string; savedFile: Attachment }) => void;
  /** Hands a list its finished uploads, once, provided that no upload is still open. */
  removeAllPendingItemSetForRemoval: (fieldName?: string) => Attachment[];
  /** Call while a list is mounted. Uploads of a list that is gone would block publishing. */
  registerList: (fieldName?: string) => () => void;
}

const InFlightAttachmentsContext = createContext<InFlightAttachments | undefined>(undefined);

interface ProviderProps {
  mode: PostMode;
  children: ReactNode;
}

/** Tracks the uploads of one post, comment or profile. `PostContextProvider` includes one. */
export function InFlightAttachmentsContextProvider({ mode, children }: ProviderProps) {
  const [items, setItems, live] = useLiveState<PendingFileItem[]>(() => []);

  const actions = useMemo(() => {
    const dispatch = (action: PendingAction) => setItems(pendingUploads(live.current, action));
    const remove = (gone: PendingFileItem[]) => {
      if (gone.length) dispatch({ type: 'removed', ids: gone.map(({ id }) => id) });
    };
    const lists = new Set<string | undefined>();
    return {
      addPendingFileItems: (added) => dispatch({ type: 'added', items: added }),
      removePendingFileItem: (id) => dispatch({ type: 'removed', ids: [id] }),
      setPendingFileItemForRemoval({ id, savedFile }) {
        if (live.current.some((item) => item.id === id)) {
          dispatch({ type: 'finished', id, saved: savedFile });
        } else console.warn('Index to remove cannot be found');
      },
      removeAllPendingItemSetForRemoval(fieldName) {
        const ready = readyToJoin(live.current, fieldName);
        remove(ready);
        return ready.flatMap(({ saved }) => saved ?? []);
      },
      registerList(fieldName) {
        lists.add(fieldName);
        return () => {
          lists.delete(fieldName);
          // A list that only remounts has registered again by then, and keeps its uploads.
          queueMicrotask(() => {
            if (!lists.has(fieldName)) remove(uploadsOf(live.current, fieldName));
          });
        };
      },
    } satisfies Partial<InFlightAttachments>;
  }, [setItems, live]);

  const lastMode = useRef(mode);
  useEffect(() => {
    if (lastMode.current === PostMode.view && mode === PostMode.edit) setItems([]);
    lastMode.current = mode;
  }, [mode, setItems]);

  const value = useMemo(
    () => ({ ...actions, pendingFileItems: items, hasPendingFileUploads: items.length > 0 }),
    [actions, items],
  );
  return <InFlightAttachmentsContext value={value}>{children}</InFlightAttachmentsContext>;
}

export function useInFlightAttachments() {
  const value = useContext(InFlightAttachmentsContext);
  if (!value) throw new Error('useInFlightAttachments needs an InFlightAttachmentsContextProvider');
  return value;
}
