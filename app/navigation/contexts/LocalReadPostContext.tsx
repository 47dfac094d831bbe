import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';

type PostId = number | string;

interface LocalReadPostContextValue {
  /** The time is that of the latest event that the row shows, in Unix seconds. */
  addReadPostId: (id: PostId, timestamp?: number) => void;
  /** False if something has happened since that the member has not opened yet. */
  isPostRead: (id: PostId, timestamp?: number) => boolean;
}

const LocalReadPostContext = createContext<LocalReadPostContextValue | null>(null);

/** The posts opened during this visit: lists show them as read before the server says so. */
export function LocalReadPostContextProvider({ children }: { children: ReactNode }) {
  const [readUntil, setReadUntil] = useState<ReadonlyMap<string, number>>(new Map());
  const addReadPostId = useCallback(
    (id: PostId, timestamp = 0) =>
      setReadUntil((known) =>
        isRead(known, id, timestamp) ? known : new Map(known).set(String(id), timestamp),
      ),
    [],
  );
  const value = useMemo(
    () => ({
      addReadPostId,
      isPostRead: (id: PostId, timestamp = 0) => isRead(readUntil, id, timestamp),
    }),
    [addReadPostId, readUntil],
  );
  return <LocalReadPostContext value={value}>{children}</LocalReadPostContext>;
}

const isRead = (readUntil: ReadonlyMap<string, number>, id: PostId, timestamp: number) =>
  (readUntil.get(String(id)) ?? -1) >= timestamp;

export const useLocalReadPostContext = () => useContext(LocalReadPostContext);
