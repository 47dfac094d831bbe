import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { useScrollToBadgesContext } from 'app/_components/Profile/ScrollToBadgesContext';
import { afterFirstList } from 'app/_helpers/firstList';
import { lazyOptional } from 'app/_helpers/lazy';
import { styled } from 'lib/styling';
import { type ReactNode, Suspense } from 'react';
import { type AvatarBadge, calculatePlotPoint } from './avatarBadges';

const loadTooltip = () => import('app/_components/Tooltip/TitleDescriptionTooltip');
const WithoutTooltip = ({ children }: { children?: ReactNode }) => children;

const Tooltip = lazyOptional(loadTooltip, WithoutTooltip);
/** The header's avatar renders before the first list, which the tooltip's code must not delay. */
const LateTooltip = lazyOptional(async () => {
  await afterFirstList();
  return loadTooltip();
}, WithoutTooltip);

interface UserAvatarBadgeProps {
  badge: AvatarBadge['badge'];
  index: number;
  total: number;
  /** The avatar's diameter in pixels. */
  size: number;
}

/** Fraction of the avatar's size; the icon renders at half of this. */
const BADGE_SIZE = 0.75;

/** One badge on the avatar's edge. On a profile, clicking it scrolls to the list of badges. */
export function UserAvatarBadge({ badge, index, total, size }: UserAvatarBadgeProps) {
  const profile = useScrollToBadgesContext();
  const { x, y } = calculatePlotPoint(index, total, size);
  const icon = (
    <IconImageSvgPreview
      src={badge.iconUrl}
      svgIcon={badge.svgIcon}
      size={Math.floor(BADGE_SIZE * size)}
    />
  );
  const hint = { title: badge.name, description: badge.description };
  const image = (
    <Rim role="img" aria-label={badge.name}>
      {icon}
    </Rim>
  );
  return (
    <Positioned style={{ left: size / 2 + x, top: size / 2 + y }}>
      {profile ? (
        <Tooltip {...hint}>
          <RimButton type="button" aria-label={badge.name} onClick={profile.scrollToBadges}>
            {icon}
          </RimButton>
        </Tooltip>
      ) : (
        <Suspense fallback={image}>
          <LateTooltip {...hint}>{image}</LateTooltip>
        </Suspense>
      )}
    </Positioned>
  );
}

const Positioned = styled.div`
  position: absolute;
  transform: translate(-50%, -50%);
`;

const Rim = styled.div`
  display: block;
  overflow: hidden;
  padding: 0;
  border: 2px solid ${({ theme }) => theme.color.white};
  border-radius: 50%;
  background: ${({ theme }) => theme.color.white};
  cursor: pointer;
`;

const RimButton = Rim.withComponent('button');
