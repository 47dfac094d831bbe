import { useCallback, useSyncExternalStore } from 'react';
import type { Editor } from '../createEditor';
import { type Tool, tools } from './tools';

/** The names of the tools that match at the caret. Re-renders only when they change. */
export function useMatchingTools(editor: Editor, matches: (tool: Tool) => unknown) {
  const subscribe = useCallback(
    (onChange: () => void) => {
      const events = editor.e;
      document.addEventListener('selectionchange', onChange);
      events?.on('changeStack afterCommand', onChange);
      return () => {
        document.removeEventListener('selectionchange', onChange);
        if (!editor.isInDestruct) events.off('changeStack afterCommand', onChange);
      };
    },
    [editor],
  );
  // A string, because snapshots are compared by identity.
  const getNames = () =>
    [...tools]
      .flatMap(([name, tool]) => (!editor.isInDestruct && matches(tool) ? name : []))
      .join();
  return useSyncExternalStore(subscribe, getNames).split(',');
}
