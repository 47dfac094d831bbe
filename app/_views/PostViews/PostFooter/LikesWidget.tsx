import { styled } from 'lib/styling';
import { LikeUnlikeButton } from './LikeUnlikeButton';

interface LikesWidgetProps {
  likedByMe: boolean;
  totalLikes: number;
  toggleLike: () => void;
  /** A like or unlike request is in flight. */
  loading: boolean;
}

/** The like button and the like count. */
export const LikesWidget = ({ totalLikes, ...like }: LikesWidgetProps) => (
  <Frame>
    <LikeUnlikeButton {...like} />
    <Total>{totalLikes}</Total>
  </Frame>
);

const Frame = styled.div`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  height: 2.25rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  user-select: none;
`;

const Total = styled.span`
  padding: 0 0.75rem;
  border-left: 2px solid ${({ theme }) => theme.color.neutral[200]};
  font-weight: 700;
  font-size: 0.875rem;
  line-height: 2rem;
`;
