/*
 * Lists the sendings of one newsletter as cards with a status icon and a time. The list comes from
 * a query that also drives the spinner, the failure notice with its retry, and the empty text. A
 * card becomes a button when its job is done and its mail content is present, and then opens a
 * preview with that content.
 */
import {
  faCheck,
  faChevronRight,
  faClockRotateLeft,
  faPersonRunning,
  type IconDefinition,
} from '@fortawesome/free-solid-svg-icons';
import { LoadFailure } from 'app/_components/LoadFailure';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { visuallyHidden } from 'app/_components/visuallyHidden';
import { dayjs } from 'app/_helpers/dayjs';
import { formatDate } from 'app/_helpers/localDate';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import {
  type NewsletterJob,
  useNewsletterJobs,
} from 'app/vantor/hooks/newsletters/query/useNewsletterJobs';
import { Icon } from 'lib/components/Icon';
import { Spinner } from 'lib/components/Spinner';
import { styled, T6 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { DialogName } from '../DialogTitleId';
import { useModal } from '../ModalContext';
import { ModalType } from '../ModalType';

/** The sendings of a newsletter. Those that are done open the e-mail that was sent. */
export default function NewsletterJobsModalBody({ newsletterId }: { newsletterId: number }) {
  const { translate } = useTranslation();
  // The list is mapped without a guard, so the hook has to give an array while loading and after
  // an error too. Rows it still holds stay visible beside the spinner or the failure notice.
  const { data: jobs, loading, error, refetch } = useNewsletterJobs({ newsletterId });
  return (
    <Scroller>
      <DialogName>
        <Translate id="newsletter_history" />
      </DialogName>
      {loading && <Spinner isRelative size={30} text={translate('newsletter_history_loading')} />}
      {error && !loading && <LoadFailure error={error} onRetry={refetch} />}
      {jobs.map((job) => (
        <NewsletterJobCard key={job.id} job={job} />
      ))}
      {!loading && !error && !jobs.length && <NoItemsInList labelId="newsletter_history_empty" />}
    </Scroller>
  );
}

/**
 * Partial, so that the compiler makes a lookup allow for a status that has no entry here.
 */
const statusIconMap: Partial<Record<string, { icon: IconDefinition; label: PhraseId }>> = {
  scheduled: { icon: faClockRotateLeft, label: 'newsletter_job_scheduled' },
  running: { icon: faPersonRunning, label: 'newsletter_job_running' },
  done: { icon: faCheck, label: 'newsletter_job_done' },
};

/**
 * Takes seconds, not milliseconds: 1700000000 is in November 2023, whereas plain dayjs(1700000000)
 * would land in January 1970. The English locale is set on this one value and leaves the global
 * locale alone.
 */
const formatJobTime = (seconds: number) =>
  formatDate(dayjs.unix(seconds).locale('en'), 'ddd, MMM D, YYYY h:mm A');

function NewsletterJobCard({ job }: { job: NewsletterJob }) {
  const { status, scheduledAt, updatedAt, emails, subjectText, htmlBody } = job;
  const { openModal } = useModal();
  // An unlisted status gives an empty object, so icon and label are undefined and the card shows
  // its time without a status text.
  const { icon, label } = statusIconMap[status] ?? {};
  // Shared by both kinds of card. A scheduled job shows when it is due, any other status when it
  // was last updated.
  const content = (
    <>
      <Icon icon={icon} />
      <Status>{label && <Translate id={label} />}</Status>
      <Time>{formatJobTime(status === 'scheduled' ? scheduledAt : updatedAt)}</Time>
    </>
  );
  // A done job without a subject or a body has nothing to preview and stays a plain card. The
  // check also narrows both values to non-empty strings for the click handler below.
  if (status !== 'done' || !subjectText || !htmlBody) return <Card>{content}</Card>;
  return (
    <ButtonCard
      type="button"
      onClick={() =>
        openModal(
          ModalType.sentEmailPreview,
          { noPadding: true },
          { emails, subjectText, htmlBody },
        )
      }
    >
      {content}
      <Icon icon={faChevronRight} />
    </ButtonCard>
  );
}

const Scroller = styled.div`
  display: grid;
  gap: 0.5rem;
  box-sizing: border-box;
  width: 25rem;
  max-width: calc(100vw - 3rem);
  max-height: 70vh;
  padding: 0.5rem;
  overflow-y: auto;
`;

/**
 * Also the base of ButtonCard: the zero border, full width and left alignment override what
 * browsers give a button.
 */
const Card = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  width: 100%;
  padding: 0.25rem;
  border: 0;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${neutral(700)};
  text-align: left;
`;

/**
 * Keeps the look of Card on a real button element, which brings keyboard focus and activation.
 */
const ButtonCard = styled(Card.withComponent('button'))`
  cursor: pointer;
  &:hover {
    background: ${neutral(50)};
  }
  &:focus-visible {
    outline: 2px solid var(--accent);
  }
`;

/**
 * Gives screen readers the status in words, since sighted users get it from the icon.
 */
const Status = styled.span(visuallyHidden);

/**
 * Takes the free width, which pushes the arrow of a ButtonCard to the right edge.
 */
const Time = styled(T6)`
  flex: 1;
`;
