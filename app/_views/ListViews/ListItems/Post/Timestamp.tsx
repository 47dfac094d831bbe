import { useFormatRelativeTime } from 'app/_helpers/hooks/useFormatRelativeTime';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { useInterval } from 'app/_helpers/hooks/useInterval';
import { styled, T7 } from 'lib/styling';
import { useState } from 'react';
import { rowColor } from '../Base/rowColors';

const MINUTE = 60_000;

/** The age of a post, kept current, and the exact time on hover. */
export function Timestamp({ timestamp }: { timestamp: number }) {
  const [, rerender] = useState(0);
  useInterval(() => rerender((count) => count + 1), MINUTE);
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
