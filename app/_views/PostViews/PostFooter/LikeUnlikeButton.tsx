import { isSecondClick } from 'app/_helpers/isSecondClick';
import { useTranslate } from 'app/_translate';
import { useCustomLikeIconPlugin } from 'app/plugins/CustomLikeIcon/useCustomLikeIconPlugin';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';

interface LikeUnlikeButtonProps {
  /** The post's room, which may have an icon of its own. */
  roomId: number | undefined;
  likedByMe: boolean;
  toggleLike: () => void;
  loading: boolean;
}

export function LikeUnlikeButton({
  roomId,
  likedByMe,
  toggleLike,
  loading,
}: LikeUnlikeButtonProps) {
  const label = useTranslate({ id: 'like', defaultText: 'Like' });
  const { likeIcon, likedIcon } = useCustomLikeIconPlugin({ roomId });
  const icon = likedByMe ? likedIcon : likeIcon;
  return (
    <Button
      type="button"
      aria-label={label}
      aria-pressed={likedByMe}
      // With `disabled`, the button would lose focus on every click.
      aria-disabled={loading}
      // A double click must not take back the like of its first half.
      onClick={() => !loading && !isSecondClick() && toggleLike()}
    >
      {icon && <Glyph icon={icon} />}
    </Button>
  );
}

const Button = styled.button`
  display: flex;
  align-items: center;
  justify-content: center;
  padding: 0;
  width: 2.5rem;
  height: 2.25rem;
  border: 0;
  background: none;
  color: ${brandTextColor('primary')};
  font-size: 1.125rem;
  cursor: pointer;
`;
