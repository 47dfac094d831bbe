/*
 * Approves the post on a click and then goes to the post that the server returned. A toast is
 * shown while the request runs.
 */
import { faThumbsUp } from '@fortawesome/free-regular-svg-icons';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { history } from 'app/_helpers/history';
import { Translate, useTranslate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { useApprovePost } from 'app/vantor/hooks/posts/mutations/useApprovePost';
import { Button } from 'lib/components/Button';
import { styled } from 'lib/styling';
import { generatePath } from 'react-router-dom';

export default function ShowApprovalContent({ postId }: { postId: number }) {
  const { approvePost, loading } = useApprovePost({ postId });
  const approving = useTranslate({ id: 'approving_post' });

  // The server may respond with another post, or with this one in another room.
  const approve = async () => {
    // The button stays clickable during the request, so this keeps a second click from sending
    // another.
    if (loading) return;
    const post = (await approvePost()).data?.approvePost;
    // The path needs a room and a post. If the response lacks either, the user stays on the
    // current screen.
    if (!post?.room) return;
    // Both ids are turned into text, as the path's parameters are strings.
    const params = { roomId: String(post.room.id), postId: String(post.id) };
    void history.push(generatePath(routes.roomPost, params));
  };
  return (
    <>
      <ApproveButton
        data-no-print
        text={<Translate id="approve_post" />}
        rightIcon={faThumbsUp}
        onClick={approve}
      />
      {loading && <SavingToast message={approving} />}
    </>
  );
}

const ApproveButton = styled(Button)`
  margin: 0.5rem 0;
`;
