import { Translate } from 'app/_translate';
import { styled, T5 } from 'lib/styling';
import { useFloatingActionIndicatorContext } from './FloatingActionIndicatorContext';

/** The name of the mode that the screen is in. */
export function ModeLabel() {
  const labelId = useFloatingActionIndicatorContext()?.labelId;
  return <Pill role="status">{labelId && <Translate id={labelId} />}</Pill>;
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
