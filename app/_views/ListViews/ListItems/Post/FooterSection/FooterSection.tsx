import { isEventOver, PAST_EVENT } from 'app/_components/Post/fieldTypes/ViewerInput/attendance';
import type { PostProps } from 'app/vantor/hooks/posts/ListedPost';
import { styled } from 'lib/styling';
import type { ComponentType } from 'react';
import { getColorByStatus, PostItemStatus } from './PostItemStatus';
import { StatusIcon } from './StatusIcon';
import { Event, RealEstate, ScheduledDraft, type SectionProps, Status, Task } from './sections';

/** The footer content for each form type. */
const typeMap: Record<string, ComponentType<SectionProps>> = {
  training: Status,
  task: Task,
  ticketing: Status,
  help_desk: Status,
  event: Event,
  event_vo: Event,
  policy: Status,
  pocket_listing: RealEstate,
};

/**
 * To a server, an all-day event is over with its day where it was made. Where it still goes on, the
 * reader's answer isn't known.
 */
function statusHere({ status, datetime }: PostProps) {
  const goesOn = status === PAST_EVENT && datetime && !isEventOver(datetime, status, Date.now());
  return goesOn ? undefined : status;
}

interface FooterSectionProps {
  postId: number;
  type: string;
  typeSpecificProps?: PostProps | null;
  scheduledDraft?: boolean;
  scheduledTime?: number | null;
}

/** The footer of a post's row: its status and details such as the due date. */
export function FooterSection({
  postId,
  type,
  typeSpecificProps,
  scheduledDraft = false,
  scheduledTime,
}: FooterSectionProps) {
  const Section = scheduledDraft ? ScheduledDraft : typeMap[type];
  if (!Section) return null;
  const status = statusHere(typeSpecificProps ?? {});
  return (
    <Band status={status}>
      {(scheduledDraft || status) && (
        <StatusIcon status={scheduledDraft ? PostItemStatus.scheduledDraft : status} />
      )}
      <Section {...typeSpecificProps} {...{ status, postId, scheduledTime }} />
    </Band>
  );
}

const Band = styled('div', { shouldForwardProp: (name) => name !== 'status' })<{ status?: string }>`
  display: flex;
  align-items: center;
  min-height: 2.5rem;
  border-radius: 0 0 0.375rem 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme, status }) => getColorByStatus(status, theme)};
`;
