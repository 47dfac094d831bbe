/*
 * Builds a `mailto:` link with the post's title as subject and its share URL as body, and opens it
 * on a click.
 */
import { faEnvelope } from '@fortawesome/free-regular-svg-icons';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useTranslation } from 'app/_translate/TranslationContext';
import { openExternalLink } from 'app/native/openExternalLink';
import { Button } from 'lib/components/Button';
import { decodeHTML } from 'lib/decodeHTML';
import { styled } from 'lib/styling';

/** Without a `roomId`, the button shows in every room. */
export default function PostShareButtonContent({ roomId }: { roomId?: number }) {
  const { translate } = useTranslation();
  const { saved: post } = usePostContextState();
  // With a `roomId` of 7, a post in room 8 or without a room gets no button.
  if (!post?.shareable || !post.shareUrl || (roomId && roomId !== post.room?.id)) return null;
  // Decoding comes first, so that the mail shows characters and not HTML entities. Encoding then
  // turns `A & B` into `A%20%26%20B`, as a bare ampersand would end the subject.
  const subject = encodeURIComponent(decodeHTML(post.content?.title ?? ''));
  const body = encodeURIComponent(post.shareUrl);
  return (
    <ShareButton
      data-no-print
      secondary
      text={translate('email_to_client')}
      rightIcon={faEnvelope}
      onClick={() => openExternalLink(`mailto:?subject=${subject}&body=${body}`)}
    />
  );
}

const ShareButton = styled(Button)`
  margin: 0.5rem 0;
`;
