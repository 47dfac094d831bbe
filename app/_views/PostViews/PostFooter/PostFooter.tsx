import { PostMode, usePostContextState } from 'app/_components/Post';
import { useForm } from 'app/vantor/hooks/forms';
import { styled } from 'lib/styling';
import { PostLikesWidget } from './PostLikesWidget';

/** What readers think of a post. */
export function PostFooter() {
  const { mode, saved, isScheduledPost } = usePostContextState();
  // Before the fields are there it would stand too high, and then jump.
  const { data: form } = useForm({ formId: saved?.form?.id });
  if (mode !== PostMode.view || !form || isScheduledPost) return null;
  return (
    <Row>
      <PostLikesWidget />
    </Row>
  );
}

const Row = styled.footer`
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 0.5rem;
  min-height: 2.5rem;
`;
