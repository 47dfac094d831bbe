import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useTranslate } from 'app/_translate';
import { useCustomLikeIconPlugin } from 'app/plugins/CustomLikeIcon/useCustomLikeIconPlugin';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';

interface LikeUnlikeButtonProps {
  likedByMe: boolean;
  toggleLike: () => void;
  loading: boolean;
}

export function LikeUnlikeButton({ likedByMe, toggleLike, loading }: LikeUnlikeButtonProps) {
  const label = useTranslate({ id: 'like', defaultText: 'Like' });
  const roomId = usePostContextState().saved?.room?.id;
  const { likeIcon, likedIcon } = useCustomLikeIconPlugin({ roomId });
  const icon = likedByMe ? likedIcon : likeIcon;
  return (
    <Button
      type="button"
      aria-label={label}
      aria-pressed={likedByMe}
      // With `disabled`, the button would lose focus on every click.
      aria-disabled={loading}
      onClick={loading ? undefined : toggleLike}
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
