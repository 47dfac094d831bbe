import { useSeen } from 'app/_helpers/hooks/useSeen';
import { type FocusEvent, type ReactNode, useState } from 'react';
import { flushSync } from 'react-dom';

const CONTROLS = ':is(a[href], button, input, select, textarea, [tabindex="0"]):not([inert] *)';

interface MountWhenSeenProps {
  /** For the first rows, which are seen in any case. */
  atOnce?: boolean;
  /** Takes the content's place until then. It should look like it, but be cheap. */
  standIn: ReactNode;
  children: ReactNode;
}

/** Mounts a costly part, such as a file's card in a long list, once it is on screen or close to it. */
export function MountWhenSeen({ atOnce = false, standIn, children }: MountWhenSeenProps) {
  const [isFirst] = useState(atOnce);
  const { ref, isSeen, markSeen } = useSeen<HTMLDivElement>();
  /** A fast Tab comes before the row is seen. It then goes on to the controls. */
  const mountFocused = ({ currentTarget, relatedTarget }: FocusEvent) => {
    const { parentElement, previousElementSibling } = currentTarget;
    const isBackwards =
      relatedTarget instanceof Node &&
      currentTarget.compareDocumentPosition(relatedTarget) & Node.DOCUMENT_POSITION_FOLLOWING;
    flushSync(markSeen);
    const row = previousElementSibling?.nextElementSibling ?? parentElement?.firstElementChild;
    const controls = row?.querySelectorAll<HTMLElement>(CONTROLS) ?? [];
    [...controls].at(isBackwards ? -1 : 0)?.focus();
  };
  return isFirst || isSeen ? (
    children
  ) : (
    // biome-ignore-start lint/a11y: it hands the focus on to its content
    <div ref={ref} tabIndex={0} onFocus={mountFocused}>
      {standIn}
    </div>
    // biome-ignore-end lint/a11y: it hands the focus on to its content
  );
}
