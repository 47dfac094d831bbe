import { useReturnFocus } from 'app/_helpers/hooks/useReturnFocus';
import { styled } from 'lib/styling';
import { ActionButtons } from './ActionButtons';
import { useFloatingActionIndicatorContext } from './FloatingActionIndicatorContext';
import { ModeLabel } from './ModeLabel';

/** The bar that floats over the app layout while a screen is in an editing or preview mode. */
export function FloatingActionIndicator() {
  const isActive = Boolean(useFloatingActionIndicatorContext()?.isActive);
  const onFocus = useReturnFocus(isActive);
  if (!isActive) return null;
  return (
    <Row onFocus={onFocus}>
      <ModeLabel />
      <ActionButtons />
    </Row>
  );
}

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
