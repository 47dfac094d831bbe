/*
 * Provides the footer contents that FooterSection picks by form type, or for a scheduled draft.
 * Each gets the post's type-specific props along with its id and scheduled time. Task and Event
 * build on Status and add a chip with a date, whereas RealEstate shows rooms and price without any
 * status text.
 */
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { decodeString } from 'app/_helpers/decodeString';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { formatStoredDay } from 'app/_helpers/storedDay';
import { Translate } from 'app/_translate';
import { useValueText } from 'app/_translate/useValueText';
import type { Chosen, PostProps } from 'app/vantor/hooks/posts/ListedPost';
import { usePostPublishedSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedSubscription';
import { styled, T6, T7 } from 'lib/styling';
import { eventDate } from './eventDate';
import { formatPrice } from './formatPrice';

export interface SectionProps extends PostProps {
  postId: number;
  /** Unix seconds. */
  scheduledTime?: number | null;
}

const NOT_AVAILABLE = 'N/A';

export function Status({ status = '' }: PostProps) {
  const textOfValue = useValueText();
  return <Text>{textOfValue(status)}</Text>;
}

export function Task({ status, dueDate }: SectionProps) {
  // An empty result leaves out the chip, so a task without a due date shows its status alone.
  const date = formatStoredDay(dueDate, 'MMMM D');
  return (
    <>
      <Status status={status} />
      {date && (
        <Chip>
          <Translate id="due_date" extraProps={{ date }} />
        </Chip>
      )}
    </>
  );
}

export function Event({ status, datetime }: SectionProps) {
  // The chip is missing both when there is no start and when eventDate returns an empty string for
  // an impossible one.
  const date = datetime?.start_datetime && eventDate(datetime);
  return (
    <>
      <Status status={status} />
      {date && <Chip>{date}</Chip>}
    </>
  );
}

export function ScheduledDraft({ postId, scheduledTime }: SectionProps) {
  // It will be published by itself.
  usePostPublishedSubscription({ postId });
  return (
    <>
      <Text>
        <Translate id="scheduled" />
      </Text>
      <Chip>{useFormatTimestamp(scheduledTime, 'D MMM, YYYY h:mm A z')}</Chip>
    </>
  );
}

/**
 * A list of choices is joined with commas, so values 2 and 3 read "2,3". A missing choice is
 * formatted as "N/A".
 */
const textOf = (chosen: Chosen | undefined, format: (value: string | number) => string = String) =>
  Array.isArray(chosen)
    ? chosen.map(({ value }) => format(value)).join()
    : format(chosen || NOT_AVAILABLE);

export function RealEstate({ bedrooms, baths, price }: SectionProps) {
  // Checked before formatting, because textOf would otherwise put the currency sign before the
  // placeholder and show "$N/A". A price of 1234 reads "$1.23K".
  const hasPrice = price && price !== NOT_AVAILABLE;
  return (
    <Spread>
      <Chip>{decodeString(`${textOf(bedrooms)} / ${textOf(baths)}`)}</Chip>
      {hasPrice && (
        <ShowHideWrapper id="realestate-footer-price">
          <Chip>{decodeString(textOf(price, (value) => `$${formatPrice(value)}`))}</Chip>
        </ShowHideWrapper>
      )}
    </Spread>
  );
}

const Text = styled(T6)`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

/**
 * The automatic left margin pushes the chip to the right end of the footer. As it never shrinks, a
 * long status text beside it is what gets shortened.
 */
const Chip = styled(T7)`
  flex: none;
  margin: 0 0.5rem 0 auto;
  padding: 0.125rem 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Spread = styled.div`
  display: flex;
  flex: 1;
  justify-content: space-between;
  padding-left: 0.5rem;
`;
