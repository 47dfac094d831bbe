import { faSpinner, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { useScheduledPost } from 'app/_components/Post/PublishMenu/useScheduledPost';
import { Translate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';

/** Turns a scheduled post back into a draft, and opens that. */
export function ScheduledPostActions() {
  const { cancelScheduledPost, cancelLoading } = useScheduledPost();
  return (
    <FooterButton
      secondary
      width="auto"
      aria-busy={cancelLoading}
      onClick={() => !cancelLoading && cancelScheduledPost()}
    >
      <Translate id="cancel_scheduled_post" />
      <Glyph icon={cancelLoading ? faSpinner : faTrashCan} spin={cancelLoading} />
    </FooterButton>
  );
}

export const FooterButton = styled(Button)`
  gap: 0.5rem;
  padding: 0 0.75rem;
`;
