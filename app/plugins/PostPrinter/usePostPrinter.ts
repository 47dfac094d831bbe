/*
 * Prints the referenced element on demand and reports a short loading state for the button.
 */
import { type RefObject, useEffect, useState } from 'react';
import { printElement } from './printElement';

export interface Printable {
  printableContentRef: RefObject<HTMLElement | null>;
}

const SPINNER_MS = 800;

export function usePostPrinter({ printableContentRef }: Printable) {
  const [loading, setLoading] = useState(false);
  useEffect(() => {
    if (!loading) return;
    // The spinner ends after a fixed 800 ms and does not follow the printing. Unmounting clears
    // the timer.
    const timer = setTimeout(() => setLoading(false), SPINNER_MS);
    return () => clearTimeout(timer);
  }, [loading]);

  function onPrint() {
    setLoading(true);
    if (printableContentRef.current) void printElement(printableContentRef.current);
  }
  return { onPrint, loading };
}
