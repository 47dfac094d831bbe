import { afterClick } from 'app/_helpers/afterPress';
import { useCallback, useRef } from 'react';

/** Whether the author is choosing the post's place, which a stored draft narrows down. */
export function usePlaceChoice() {
  const latest = useRef<Promise<void>>(undefined);

  /** Call it when a list of places opens. Returns a function for when it has closed. */
  const choosePlace = useCallback(() => {
    let end = () => {};
    latest.current = new Promise((resolve) => {
      end = resolve;
    });
    return () => afterClick(end);
  }, []);

  /** Resolves once no such list is open. */
  async function placeChosen(): Promise<void> {
    const choice = latest.current;
    await choice;
    if (choice !== latest.current) await placeChosen();
  }
  return { choosePlace, placeChosen };
}
