import { announced } from 'app/_helpers/announce';
import { isFocusLost } from 'app/_helpers/isFocusLost';
import { Translate } from 'app/_translate';
import { styled, T5 } from 'lib/styling';
import { type FocusEvent, useEffect, useRef } from 'react';
import { KEEP_CLEAR } from '../ToastNotifications/keepClear';
import { ActionButtons } from './ActionButtons';
import { useFloatingActionIndicatorContext } from './FloatingActionIndicatorContext';

/**
 * A press on one of the bar's buttons may remove it: the focus then returns to the control that it came
 * from or, if that is gone too, to what held it. The result is the bar's `onFocus`.
 */
function useReturnFocus(isShown: boolean) {
  const origins = useRef<(HTMLElement | null | undefined)[]>([]);
  useEffect(() => {
    if (isShown) return;
    const origin = origins.current.find((element) => element?.isConnected);
    origins.current = [];
    if (isFocusLost()) origin?.focus({ preventScroll: true });
  }, [isShown]);

  return ({ currentTarget, relatedTarget }: FocusEvent) => {
    if (!(relatedTarget instanceof HTMLElement) || currentTarget.contains(relatedTarget)) return;
    origins.current = [relatedTarget, relatedTarget.parentElement?.closest('[tabindex]')];
  };
}

/** The bar that floats over the app layout while a screen is in an editing or preview mode. */
export function FloatingActionIndicator() {
  const isActive = Boolean(useFloatingActionIndicatorContext()?.isActive);
  const onFocus = useReturnFocus(isActive);
  if (!isActive) return null;
  return (
    <Row onFocus={onFocus} {...KEEP_CLEAR}>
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

// The pill can overlay any screen, so its colours don't follow the theme.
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
