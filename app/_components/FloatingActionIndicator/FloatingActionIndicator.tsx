import { announced } from 'app/_helpers/announce';
import { useReturnFocus } from 'app/_helpers/hooks/useReturnFocus';
import { Translate } from 'app/_translate';
import { styled, T5 } from 'lib/styling';
import { KEEP_CLEAR } from '../ToastNotifications/keepClear';
import { ActionButtons } from './ActionButtons';
import { useFloatingActionIndicatorContext } from './FloatingActionIndicatorContext';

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
