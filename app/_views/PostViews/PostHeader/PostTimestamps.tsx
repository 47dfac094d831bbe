import { useFormatRelativeTime } from 'app/_helpers/hooks/useFormatRelativeTime';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { useState } from 'react';

const DATE_FORMAT = 'MM/DD/YYYY, hh:mm:ss A';

interface PostTimestampsProps {
  /** Unix seconds. */
  createdTimestamp: number;
  /** Zero or missing if never edited. */
  editedTimestamp?: number | null;
}

/** The created and last-edited times. Clicking toggles between relative and exact times. */
export function PostTimestamps({ createdTimestamp, editedTimestamp }: PostTimestampsProps) {
  const [showRelative, setShowRelative] = useState(true);
  const time = { showRelative };
  return (
    <Row type="button" onClick={() => setShowRelative(!showRelative)}>
      <Time {...time} timestamp={createdTimestamp} />
      {Boolean(editedTimestamp) && (
        <Edited>
          (<Translate id="edited" /> <Time {...time} timestamp={editedTimestamp ?? 0} />)
        </Edited>
      )}
    </Row>
  );
}

function Time({ timestamp, showRelative }: { timestamp: number; showRelative: boolean }) {
  const exact = useFormatTimestamp(timestamp, DATE_FORMAT);
  const relative = useFormatRelativeTime(timestamp);
  return <Whole title={exact}>{showRelative ? relative : exact}</Whole>;
}

const Row = styled.button`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  column-gap: 0.25rem;
  min-height: 1.5rem;
  padding: 0;
  border: 0;
  background: none;
  color: ${({ theme }) => theme.color.neutral[500]};
  font: 400 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
  text-align: left;
  cursor: pointer;
`;

const Whole = styled.time`
  white-space: nowrap;
`;

const Edited = styled.span`
  white-space: nowrap;
`;
