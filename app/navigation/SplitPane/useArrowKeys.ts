import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSplitPaneContext } from './SplitPaneContext';
import { usesArrowKeys } from './usesArrowKeys';

/**
 * Which slide is shown. The left and right arrow keys move between the two, and the rest of the frame
 * hears of it once the slide has settled; a change from elsewhere comes first.
 */
export function useArrowKeys(settlingTime: number) {
  const { showDetails, setShowDetails } = useSplitPaneContext();
  const [movedTo, setMovedTo] = useState<boolean | null>(null);
  const frame = useRef<HTMLDivElement>(null);

  const press = useEffectEvent((event: KeyboardEvent) => {
    const { key, target, altKey, ctrlKey, metaKey, shiftKey, defaultPrevented } = event;
    if (key !== 'ArrowLeft' && key !== 'ArrowRight') return;
    if (defaultPrevented || altKey || ctrlKey || metaKey || shiftKey) return;
    if (!(target instanceof Element) || usesArrowKeys(target)) return;
    // A dialog or a drawer in front keeps its keys.
    if (target === document.body || frame.current?.contains(target)) {
      setMovedTo(key === 'ArrowRight');
    }
  });
  useEffect(() => {
    document.addEventListener('keydown', press);
    return () => document.removeEventListener('keydown', press);
  }, []);

  useEffect(() => {
    if (movedTo === null) return;
    const timer = setTimeout(() => {
      setMovedTo(null);
      setShowDetails(movedTo);
    }, settlingTime);
    return () => clearTimeout(timer);
  }, [movedTo, setShowDetails, settlingTime]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever it has changed to
  useEffect(() => setMovedTo(null), [showDetails]);

  return { frame, showDetails: movedTo ?? showDetails };
}
