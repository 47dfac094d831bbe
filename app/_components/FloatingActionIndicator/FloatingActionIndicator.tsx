import { announced } from 'app/_helpers/announce';
import { isFocusLost } from 'app/_helpers/isFocusLost';
import { docked } from 'app/_helpers/scrollIntoView';
import { Translate } from 'app/_translate';
import { styled, T5 } from 'lib/styling';
import { type FocusEvent, useEffect, useRef } from 'react';
import { KEEP_CLEAR } from '../ToastNotifications/keepClear';
import { visuallyHidden } from '../visuallyHidden';
import { ActionButtons } from './ActionButtons';
import { useFloatingActionIndicatorContext } from './FloatingActionIndicatorContext';

const FIELD = 'input, textarea, [role=combobox], [contenteditable=true]';

/**
 * A press on one of the bar's buttons may remove it: the focus then returns to the field that it came
 * from. Another button, which Tab has just passed, could be hit by a second press, so what holds that
 * gets the focus instead, until the bar returns after a refused save. The result is for the bar.
 */
function useReturnFocus(isShown: boolean) {
  const bar = useRef<HTMLDivElement>(null);
  const origins = useRef<(HTMLElement | null | undefined)[]>([]);
  const pressed = useRef(-1);
  const holder = useRef<HTMLElement>(null);
  useEffect(() => {
    if (isShown) {
      const isWaiting = holder.current && document.activeElement === holder.current;
      const button = bar.current?.querySelectorAll('button')[pressed.current];
      if (isWaiting) button?.focus({ preventScroll: true });
      return;
    }
    const origin = origins.current.find((element) => element?.isConnected);
    origins.current = [];
    holder.current = null;
    if (!origin || !isFocusLost()) return;
    origin.focus({ preventScroll: true });
    if (!origin.matches(FIELD)) holder.current = origin;
  }, [isShown]);

  const onFocus = ({ currentTarget, target, relatedTarget }: FocusEvent) => {
    pressed.current = Array.from<Element>(currentTarget.querySelectorAll('button')).indexOf(target);
    if (!(relatedTarget instanceof HTMLElement) || currentTarget.contains(relatedTarget)) return;
    const around = relatedTarget.parentElement?.closest<HTMLElement>('[tabindex]');
    origins.current = [
      relatedTarget.matches(FIELD) ? relatedTarget : null,
      around ?? document.querySelector('main'),
    ];
  };
  return { ref: bar, onFocus };
}

/** The bar that floats over the app layout while a screen is in an editing or preview mode. */
export function FloatingActionIndicator() {
  const isActive = Boolean(useFloatingActionIndicatorContext()?.isActive);
  const focusProps = useReturnFocus(isActive);
  if (!isActive) return null;
  return (
    <Row {...focusProps} {...KEEP_CLEAR} {...docked('bottom')}>
      <ModeLabel />
      <ActionButtons />
    </Row>
  );
}

/** The name of the mode that the screen is in. */
function ModeLabel() {
  const labelId = useFloatingActionIndicatorContext()?.labelId;
  return (
    <Pill ref={announced} role="status">
      {labelId && <Translate id={labelId} />}
    </Pill>
  );
}

// The pill can overlay any screen, so its colours don't follow the theme. A low window has room only for the buttons.
const Pill = styled(T5)`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  height: 2.5rem;
  padding: 0 0.75rem;
  border-radius: 6px;
  background: #555555;
  color: #ffffff;
  white-space: nowrap;
  @media ${({ theme }) => theme.mediaBreakpoints.low} {
    ${visuallyHidden}
  }
`;

/** Wraps on phones. At the top, the label would cover the screen's title. */
const Row = styled.div`
  position: absolute;
  bottom: 0.5rem;
  left: 50%;
  display: flex;
  flex-wrap: wrap;
  justify-content: center;
  gap: 0.5rem;
  width: max-content;
  max-width: calc(100% - 1rem);
  transform: translateX(-50%);
`;
