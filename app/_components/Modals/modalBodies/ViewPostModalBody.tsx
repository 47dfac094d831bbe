import { PostDetailsComponent } from 'app/_views/PostViews/PostDetailsComponent';
import { styled } from 'lib/styling';
import { StyledBorderLessContainer } from '../StyledBorderLessContainer';

export interface ViewPostProps {
  postId: number;
  /** Called when the post goes away. */
  onClose?: () => void;
}

/** A post in a dialog, for screens that have no detail pane. */
export default function ViewPostModalBody({
  closeModal,
  ...post
}: ViewPostProps & { closeModal: () => void }) {
  return (
    <Container>
      <PostDetailsComponent {...post} onGone={closeModal} />
    </Container>
  );
}

const Container = styled(StyledBorderLessContainer)`
  width: 38rem;
`;
