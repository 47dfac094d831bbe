import { PostMode, usePostContextState } from 'app/_components/Post';
import { useForm } from 'app/vantor/hooks/forms';
import { styled } from 'lib/styling';
import { PostLikesWidget } from './PostLikesWidget';
import { ScheduledPostActions } from './ScheduledPostActions';

/** The row below a post, with its likes, or the actions of a scheduled post. */
export function PostFooter() {
  const { mode, saved, isScheduledPost } = usePostContextState();
  // Wait for the form, or the footer would jump down when the fields render.
  const { data: form } = useForm({ formId: saved?.form?.id });
  if (mode !== PostMode.view || !form) return null;
  return <Row>{isScheduledPost ? <ScheduledPostActions /> : <PostLikesWidget />}</Row>;
}

const Row = styled.footer`
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 0.5rem;
  min-height: 2.5rem;
`;
