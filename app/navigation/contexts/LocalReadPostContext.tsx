import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';

type PostId = number | string;

interface LocalReadPostContextValue {
  addReadPostId: (id: PostId) => void;
  isPostRead: (id: PostId) => boolean;
}

const LocalReadPostContext = createContext<LocalReadPostContextValue | null>(null);

/** The posts opened during this visit: lists show them as read before the server says so. */
export function LocalReadPostContextProvider({ children }: { children: ReactNode }) {
  const [ids, setIds] = useState<readonly string[]>([]);
  const addReadPostId = useCallback(
    (id: PostId) =>
      setIds((known) => (known.includes(String(id)) ? known : [...known, String(id)])),
    [],
  );
  const value = useMemo(
    () => ({ addReadPostId, isPostRead: (id: PostId) => ids.includes(String(id)) }),
    [addReadPostId, ids],
  );
  return <LocalReadPostContext value={value}>{children}</LocalReadPostContext>;
}

export const useLocalReadPostContext = () => useContext(LocalReadPostContext);
