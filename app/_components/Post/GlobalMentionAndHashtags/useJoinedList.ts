import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useCallback, useLayoutEffect, useMemo, useRef } from 'react';

interface EntryKind {
  keyOf: (entry: SearchEntity) => string;
  /** Builds an entry for a key that was neither saved nor picked here. */
  entryOf: (key: string) => SearchEntity;
}

interface JoinedList {
  /** The working copy's keys, joined by commas; undefined while untouched. */
  joined: string | undefined;
  saved: SearchEntity[];
  /** The entries behind the working copy's keys. */
  picked: SearchEntity[] | undefined;
  onChange: (joined: string, picked: SearchEntity[]) => void;
}

const NONE: SearchEntity[] = [];

/**
 * A list of picker entries that the working copy stores as comma-separated keys. The list is derived
 * from those keys, so an abandoned edit resets it and a late draft response can't undo a removal.
 */
export function useJoinedList({ keyOf, entryOf }: EntryKind, list: JoinedList) {
  const { joined, saved, picked = NONE, onChange } = list;
  const entries = useMemo(() => {
    if (joined === undefined) return saved;
    const known = new Map([...saved, ...picked].map((entry) => [keyOf(entry), entry]));
    const keys = new Set(joined.split(',').filter(Boolean));
    return [...keys].map((key) => known.get(key) ?? entryOf(key));
  }, [joined, saved, picked, keyOf, entryOf]);

  const latest = useRef(entries);
  useLayoutEffect(() => {
    latest.current = entries;
  });
  const reset = useCallback(
    (next: SearchEntity[]) => {
      latest.current = next;
      onChange(next.map(keyOf).join(','), next);
    },
    [onChange, keyOf],
  );
  const add = useCallback(
    (added: SearchEntity[]) => {
      for (const entry of added) {
        const isNew = !latest.current.some((other) => keyOf(other) === keyOf(entry));
        if (isNew) reset([...latest.current, entry]);
      }
    },
    [reset, keyOf],
  );

  return [entries, add, reset] as const;
}
