import { faBriefcase, faCog, faDownload } from '@fortawesome/free-solid-svg-icons';
import { ProgressBar } from 'app/_components/elements/ProgressBar';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useMailedReport } from 'app/_components/Modals/useMailedReport';
import { asEventDatetime } from 'app/_components/Post/fieldTypes/EventDatetime/EventDatetimeValue';
import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import type { DashboardProps } from 'app/_components/Post/fieldTypes/ViewerInput/DashboardSlot';
import { getOptions } from 'app/_components/Post/fieldTypes/ViewerInput/getOptions';
import { filterOption, NOT_ANSWERED } from 'app/_components/Post/fieldTypes/ViewerInput/responses';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { savedValue } from 'app/_components/Post/PostContext/savedValue';
import { useThrottle } from 'app/_helpers/hooks/useThrottle';
import { type PhraseId, useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useWordedOptions } from 'app/_translate/useValueText';
import { useSendViewerInputReport } from 'app/vantor/hooks/posts/mutations/useSendViewerInputReport';
import {
  usePostViewerInputStats,
  useRefetchViewerInputStats,
} from 'app/vantor/hooks/posts/query/usePostViewerInputStats';
import { PostUpdates } from 'app/vantor/hooks/posts/subscriptions/PostUpdates';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { Glyph } from 'lib/components/Glyph';
import { Spinner } from 'lib/components/Loaders';
import { styled, T6 } from 'lib/styling';
import { dashboardMap, defaultDashboard } from './dashboardMap';
import { IconButton } from './IconButton';
import type { ManageViewerInputProps } from './ManageViewerInputModalBody';
import { remindersText } from './remindersText';
import { StatusWidget } from './StatusWidget';

/** Who answered what. The post's type decides the titles, figures and actions. */
export default function ViewerInputDefaultDashboard({ options: fieldOptions }: DashboardProps) {
  const { saved: post } = usePostContextState();
  const followAnswer = useFollowAnswers();
  const { translate } = useTranslation();
  const options = useWordedOptions(getOptions({ fieldOptions, isListLabel: true }));
  if (!post) return null;
  const postId = post.id;
  const preset = dashboardMap[post.type ?? ''] ?? defaultDashboard;
  const { management, progress, renotifyOption } = preset;
  const title = translate(preset.title);
  if (preset.addNoResponseOption) options.push(filterOption(NOT_ANSWERED, translate));
  const defaultOption = fieldOptions?.defaultValue ?? 0;
  const reminders =
    preset.showReminders &&
    remindersText(asEventDatetime(savedValue(post, FieldType.eventDatetime))?.reminders, translate);

  return (
    <Panel role="group" aria-label={title}>
      <PostUpdates postId={postId} onChange={followAnswer} />
      <Header>
        <Glyph icon={faBriefcase} />
        <Title>{title}</Title>
        {management && <ManageButton {...management} {...{ postId, options, defaultOption }} />}
        {!preset.hideDownloadButton && <DownloadButton postId={postId} />}
      </Header>
      {progress && <Completion postId={postId} {...progress} />}
      <Widgets>
        {options.map((option) => (
          <StatusWidget key={option.value} {...{ option, postId, renotifyOption }} />
        ))}
      </Widgets>
      {reminders && <T6>{reminders}</T6>}
    </Panel>
  );
}

/** Statistics can be long, and thousands of members may be answering. */
const REFRESH_INTERVAL = 2000;

/** The statistics don't arrive live, but the post does with each answer. */
function useFollowAnswers() {
  const refetchStats = useRefetchViewerInputStats();
  const markStale = useLiveRefetch(refetchStats, { isPaused: false, isOnScreen: true });
  return useThrottle(markStale, REFRESH_INTERVAL, { trailing: true });
}

function ManageButton(props: ManageViewerInputProps) {
  const { openModal } = useModal();
  const frame = { secondary: true, noPadding: true };
  return (
    <IconButton
      icon={faCog}
      label={useTranslate({ id: props.title })}
      onClick={() => openModal(ModalType.manageViewerInput, frame, props)}
    />
  );
}

function DownloadButton({ postId }: { postId: number }) {
  const { sendViewerInputReport } = useSendViewerInputReport({ postId });
  const { openSendReport } = useMailedReport();
  const label = useTranslate({ id: 'email_csv' });
  const request = async (email: string) =>
    (await sendViewerInputReport(email)).data?.sendViewerInputReport;
  return <IconButton icon={faDownload} label={label} onClick={() => openSendReport(request)} />;
}

interface CompletionProps {
  postId: number;
  progressText: PhraseId;
  completionResponseFilter: string | number;
}

function Completion({ postId, progressText, completionResponseFilter }: CompletionProps) {
  const { data, loading } = usePostViewerInputStats(
    { postId, responseFilter: completionResponseFilter },
    'cache-and-network',
  );
  const { translate } = useTranslation();
  if (loading && !data)
    return <Spinner size={40} isRelative noPadding text={translate('answers_loading_progress')} />;
  const { all = 0, requestedStatus: done = 0 } = data?.counts ?? {};
  const percent = all ? Math.round((done * 100) / all) : 0;
  const label = translate(progressText, { done, all, percent });
  return <ProgressBar completed={done} total={all} label={label} />;
}

const Panel = styled.div`
  display: grid;
  gap: 0.75rem;
  margin: 1rem 0 0.5rem;
  padding: 0.5rem 1rem 1rem;
  border-radius: 0.5rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Header = styled.div`
  display: flex;
  align-items: center;
  min-height: 2.5rem;
  margin: 0 -0.5rem -0.25rem 0;
`;

const Title = styled(T6)`
  flex: 1;
  margin-left: 0.5rem;
  font-weight: 700;
`;

const Widgets = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.5rem;
`;
