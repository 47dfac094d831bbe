import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';

const currentScheduleFormat = 'MMM D, YYYY h:mm A';

/** Shows when a scheduled post will be published. */
export function ScheduledPostHeader() {
  const { saved } = usePostContextState();
  const time = useFormatTimestamp(saved?.scheduledTime, currentScheduleFormat);
  return (
    <Column>
      <T6>
        <Translate id="scheduled_for" />
      </T6>
      <T6>{time}</T6>
    </Column>
  );
}

const Column = styled.div`
  display: flex;
  flex-direction: column;
  color: ${({ theme }) => theme.color.neutral[500]};
  text-align: right;
`;
