import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useState } from 'react';
import { withFound } from './pastedEntries';

interface Selection {
  chosen: SearchEntity[];
  change: (entries: SearchEntity[]) => void;
  /** Asks the server what a text stands for. */
  find?: (text: string) => Promise<SearchEntity | undefined>;
}

export interface PastedSearch {
  /** The selected texts that the server hasn't answered for. */
  unanswered: SearchEntity[];
  isRunning: boolean;
  lookUp: (texts: SearchEntity[]) => Promise<void>;
}

/** A long list must not keep other requests waiting. */
const AT_ONCE = 6;

/** Looks pasted texts up on the server, and selects what they stand for in their place. */
export function usePastedSearch({ chosen, change, find }: Selection): PastedSearch | undefined {
  const latest = useLatest({ chosen, change });
  const isMounted = useIsMounted();
  const [asked, setAsked] = useState<SearchEntity[]>([]);
  const [running, setRunning] = useState(0);
  if (!find) return undefined;

  const lookUp = async (texts: SearchEntity[]) => {
    const isAsked = ({ id }: SearchEntity) => running > 0 && asked.some((one) => one.id === id);
    const queue = texts.filter((text) => !isAsked(text));
    setAsked([...asked, ...queue]);
    setRunning((count) => count + 1);
    const answers = new Map<string, SearchEntity | undefined>();
    const work = async () => {
      try {
        for (let text = queue.shift(); text; text = queue.shift()) {
          answers.set(text.id, await find(text.label));
        }
      } catch (error) {
        // The rest would fail too. The picker says so, and asks again before the form is sent.
        queue.length = 0;
        markHandled(error);
      }
    };
    await Promise.all(Array.from({ length: AT_ONCE }, work));
    if (!isMounted()) return;
    setRunning((count) => count - 1);
    setAsked((all) => all.filter(({ id }) => !answers.has(id)));
    const selection = latest.current;
    const entries = withFound(selection.chosen, answers);
    if (entries) selection.change(entries);
  };
  const unanswered = chosen.filter(({ id }) => asked.some((text) => text.id === id));
  return { unanswered, isRunning: running > 0, lookUp };
}
