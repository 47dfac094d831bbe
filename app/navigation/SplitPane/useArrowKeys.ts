import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSplitPaneContext } from './SplitPaneContext';
import { usesArrowKeys } from './usesArrowKeys';

/**
 * Switches slides with the left and right arrow keys. The context is only updated once the
 * transition has ended; a change to it from elsewhere takes precedence.
 */
export function useArrowKeys(settlingTime: number, enabled: boolean) {
  const { showDetails, setShowDetails } = useSplitPaneContext();
  const [movedTo, setMovedTo] = useState<boolean | null>(null);
  const frame = useRef<HTMLDivElement>(null);

  const handleKeyDown = useEffectEvent((event: KeyboardEvent) => {
    const { key, target, altKey, ctrlKey, metaKey, shiftKey, defaultPrevented } = event;
    if (key !== 'ArrowLeft' && key !== 'ArrowRight') return;
    if (defaultPrevented || altKey || ctrlKey || metaKey || shiftKey) return;
    if (!(target instanceof Element) || usesArrowKeys(target)) return;
    // Ignore keys pressed in a dialog or drawer.
    if (target === document.body || frame.current?.contains(target)) {
      setMovedTo(key === 'ArrowRight');
    }
  });
  useEffect(() => {
    if (!enabled) return;
    document.addEventListener('keydown', handleKeyDown);
    return () => document.removeEventListener('keydown', handleKeyDown);
  }, [enabled]);

  useEffect(() => {
    if (movedTo === null) return;
    const timer = setTimeout(() => {
      setMovedTo(null);
      setShowDetails(movedTo);
    }, settlingTime);
    return () => clearTimeout(timer);
  }, [movedTo, setShowDetails, settlingTime]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: resets on any change of showDetails
  useEffect(() => setMovedTo(null), [showDetails]);

  return { frame, showDetails: movedTo ?? showDetails };
}
