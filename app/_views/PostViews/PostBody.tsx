import { FailureBanner } from 'app/_components/FailureBanner';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { DashboardSlot } from 'app/_components/Post/fieldTypes/ViewerInput/DashboardSlot';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostFormFields } from 'app/_components/Post/PostFormFields/PostFormFields';
import { Translate, useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { Spinner } from 'lib/components/Loaders';
import { styled } from 'lib/styling';
import { useContinueDraft } from './useContinueDraft';
import { ViewerInputDashboard } from './ViewerInputDashboard/ViewerInputDashboard';

/** A post's fields, or their loading or error state. */
export function PostBody() {
  const { saved, isUnpublished, errorFetching, refetchPost } = usePostContextState();
  const loading = useTranslate({ id: 'loading_post_details' });
  const form = useForm({ formId: saved?.form?.id });
  // Without its form the post would look empty.
  if (form.error) return <NotLoaded error={form.error} onRetry={form.refetch} />;
  if (saved?.form) {
    return (
      <Fields>
        <DashboardSlot value={ViewerInputDashboard}>
          <PostFormFields formId={saved.form.id} roomId={saved.room?.id} />
        </DashboardSlot>
        {isUnpublished && <UnpublishedOverlay />}
      </Fields>
    );
  }
  if (errorFetching) return <NotLoaded error={errorFetching} onRetry={refetchPost} />;
  return <Spinner isRelative size={30} text={loading} />;
}

const NotLoaded = (failure: { error: unknown; onRetry: () => unknown }) => (
  <FailureBanner {...failure}>
    <Translate id="post_details_error_message" />
  </FailureBanner>
);

/** Blocks interaction: before its publication, a post can be viewed, but not answered or edited. */
function UnpublishedOverlay() {
  const { isScheduledPost } = usePostContextState();
  const { openModal } = useModal();
  const { translate } = useTranslation();
  const continueDraft = useContinueDraft();
  if (!isScheduledPost) {
    return (
      <Overlay type="button" aria-label={translate('continue_draft')} onClick={continueDraft} />
    );
  }
  const title = translate('scheduled_post');
  const explain = () =>
    openModal(
      ModalType.alertMessage,
      { title, width: '420px' },
      { text: translate('scheduled_post_locked') },
    );
  return <Overlay type="button" aria-label={title} onClick={explain} />;
}

const Fields = styled.div`
  position: relative;
`;

const Overlay = styled.button`
  position: absolute;
  inset: -0.5rem;
  z-index: 1;
  border: 0;
  background: none;
  cursor: pointer;
`;
