import { faBookmark, faStar } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';

interface BookmarkFeaturedIconProps {
  bookmarked: boolean;
  featured: boolean;
  selected?: boolean;
}

/** Marks a post as bookmarked by the member and/or featured by the organisation. */
export function BookmarkFeaturedIcon({
  bookmarked,
  featured,
  selected = false,
}: BookmarkFeaturedIconProps) {
  if (!bookmarked && !featured) return null;
  return (
    <Corner selected={selected}>
      <Glyph icon={bookmarked ? faBookmark : faStar} />
      {bookmarked && featured && <SmallStar icon={faStar} />}
    </Corner>
  );
}

const Corner = styled('span', { shouldForwardProp: (name) => name !== 'selected' })<{
  selected: boolean;
}>`
  --mark: ${({ theme: { color }, selected }) =>
    selected ? color.derivedSecondaryText : readableOn(color.white, color.primary)};
  --on-mark: ${({ theme: { color }, selected }) =>
    selected ? color.derivedSecondary : color.white};
  position: absolute;
  top: 0;
  right: 0;
  display: grid;
  place-items: center;
  width: 2.5rem;
  height: 2.5rem;
  color: var(--mark);
  font-size: 1.125rem;
  > svg {
    grid-area: 1 / 1;
  }
`;

const SmallStar = styled(Glyph)`
  margin-bottom: 0.25rem;
  color: var(--on-mark);
  font-size: 0.5rem;
`;
