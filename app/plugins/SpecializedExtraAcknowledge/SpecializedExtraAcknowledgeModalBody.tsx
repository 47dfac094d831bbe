/*
 * Shows the post's title and a profit center field, and sends an acknowledgement with the post's
 * details. The post query comes first, because its form id feeds both the form query and the
 * sending hook. The submit button shows as loading until the form is there, and gives way to a
 * retry when either query fails. Toasts report the progress and the outcome. Only success closes
 * the dialog, so after a failure the member can submit again.
 */
import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { LoadFailure } from 'app/_components/LoadFailure';
import { Action, Actions, QuestionBody } from 'app/_components/Modals/modalBodies/actions';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { useSendCorvaneAcknowledgement } from 'app/vantor/hooks/miniApps/mutations/useSendCorvaneAcknowledgement';
import type { ProfitCenter } from 'app/vantor/hooks/miniApps/query/useCorvaneProfitCenters';
import { usePost } from 'app/vantor/hooks/posts/query/usePost';
import { isOutcomeOpen, markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { primaryAddress } from 'app/vantor/hooks/user/primaryAddress';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { isNative } from 'lib/bridge';
import { decodeHTML } from 'lib/decodeHTML';
import { getMainDomain } from 'lib/session/mainDomain';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { useState } from 'react';
import { useLocation } from 'react-router-dom';
import { CorvaneProfitCenterAutoComplete } from './CorvaneProfitCenterAutoComplete';

interface AcknowledgeProps {
  postId: number;
  closeModal: () => void;
}

/** What the server expects for a post without a folder. */
const NO_FOLDER = 'safe';

/**
 * For post 12, a path ending in `/12` names the post, while `/home` leads to a URL built from the
 * main domain, the posts route and the id. The slash in the comparison matters: without it, a path
 * ending in `/112` would pass for post 12.
 */
function urlOfPost(postId: number, pathname: string) {
  // A post in a dialog is not the one that the page's URL names.
  if (!pathname.endsWith(`/${postId}`)) return `${getMainDomain()}${routes.posts}/${postId}`;
  // The phone app routes in memory, so its own URL doesn't name the post.
  return isNative() ? getMainDomain() + pathname : window.location.href;
}

/** Asks for a profit center, and acknowledges the post for it. */
export default function SpecializedExtraAcknowledgeModalBody({
  postId,
  closeModal,
}: AcknowledgeProps) {
  const postQuery = usePost({ postId });
  const post = postQuery.data;
  // Until both are there, an acknowledgement would lack the post's hashtags or metadata.
  const form = useForm({ formId: post?.form?.id });
  // If both queries have failed, the post's error shows first, and the retry refetches only that
  // query.
  const failed = [postQuery, form].find(({ error }) => error);
  const { data: user } = useUser();
  const { pathname } = useLocation();
  // Computed once, on the first render, so that a later change of the path doesn't alter the URL
  // that is sent.
  const [contentUrl] = useState(() => urlOfPost(postId, pathname));
  const [profitCenter, setProfitCenter] = useState<ProfitCenter>();
  const { sendAcknowledgement, hasProfitCenterCheck, loading } = useSendCorvaneAcknowledgement({
    formId: post?.form?.id,
  });
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const email = primaryAddress(user);
  const contentTitle = post?.content?.title ?? '';

  async function submit() {
    // Below this line the post, the form's data and the user are known to be there. A press while
    // a request is running is dropped.
    if (loading || !post || !form.data || !user) return;
    const request = sendAcknowledgement({
      email,
      userId: user.id,
      folder: post.folder?.name ?? NO_FOLDER,
      contentTitle,
      contentUrl,
      hashtags: post.content?.tags ?? [],
      postId,
      profitCenter,
    });
    // A falsy result means that nothing is under way, so no toast appears and the dialog stays
    // open.
    if (!request) return;
    const notice = enqueueSnackbar(<Translate id="sending_acknowledgement" />);
    try {
      await request;
      enqueueSnackbar(<Translate id="acknowledgement_sent_response" />);
      closeModal();
    } catch (error) {
      // The toast below tells the member about the failure, so the error counts as dealt with
      // here.
      markHandled(error);
      // A failure with an open outcome gets its own text, since a plain error would suggest that
      // nothing had arrived.
      const isOpen = isOutcomeOpen(error);
      enqueueSnackbar(<Translate id={isOpen ? 'answer_lost' : 'acknowledgement_error_response'} />);
    } finally {
      // Runs after success and failure alike, so that the sending toast doesn't outlive the
      // request.
      closeSnackbar(notice);
    }
  }

  return (
    <QuestionBody>
      <Fields>
        <Input disabled label={<Translate id="content_title" />} value={decodeHTML(contentTitle)} />
        <CorvaneProfitCenterAutoComplete userEmail={email} onChange={setProfitCenter} />
        {!hasProfitCenterCheck && (
          <ErrorBanner>
            <Translate id="please_select_a_profit_center" />
          </ErrorBanner>
        )}
      </Fields>
      {failed ? (
        <LoadFailure
          labelId="post_details_error_message"
          error={failed.error}
          onRetry={failed.refetch}
        />
      ) : (
        <Actions>
          <Action rightIcon={faChevronRight} loading={loading || !form.data} onClick={submit}>
            <Translate id="submit" />
          </Action>
        </Actions>
      )}
    </QuestionBody>
  );
}

const Fields = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
`;
