import { useFormatRelativeTime } from 'app/_helpers/hooks/useFormatRelativeTime';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { styled, T7 } from 'lib/styling';
import { rowColor } from '../Base/rowColors';

/** The age of a post, and the exact time on hover. */
export function Timestamp({ timestamp }: { timestamp: number }) {
  return (
    <Text title={useFormatTimestamp(timestamp, 'MM/DD/YYYY, hh:mm:ss A')}>
      {useFormatRelativeTime(timestamp)}
    </Text>
  );
}

/** Stacked above the link that covers the card, which would otherwise block the tooltip. */
const Text = styled(T7)`
  position: relative;
  z-index: 1;
  flex: none;
  color: ${rowColor('text')};
  font-weight: 600;
`;
