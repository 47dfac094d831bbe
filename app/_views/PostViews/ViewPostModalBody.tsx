import { StyledBorderLessContainer } from 'app/_components/Modals/StyledBorderLessContainer';
import { PostDialogContext } from 'app/_components/Post/PostDialogContext';
import { PostDetailsComponent } from 'app/_views/PostViews/PostDetailsComponent';
import { styled } from 'lib/styling';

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
      <PostDialogContext value={closeModal}>
        <PostDetailsComponent {...post} onGone={closeModal} />
      </PostDialogContext>
    </Container>
  );
}

const Container = styled(StyledBorderLessContainer)`
  width: 38rem;
`;
