import { useImageCrop } from 'app/_helpers/hooks/useImageCrop';
import { lazyOptional } from 'app/_helpers/lazy';
import { useBadgesEnabled } from 'app/vantor/hooks/settings/useBadgesEnabled';
import { backgroundIndex, initialsOf } from 'lib/avatarInitials';
import { useMissingImage } from 'lib/components/useMissingImage';
import { styled, useTheme } from 'lib/styling';
import { Suspense } from 'react';
import { type AvatarBadge, profileHighlightColor, visibleBadges } from './avatarBadges';

/** Lazy, because few members have badges. */
const UserAvatarBadges = lazyOptional(() => import('./UserAvatarBadges'));

/** What an avatar shows of its member. */
export interface AvatarUser {
  avatarSrc?: string | null;
  displayName?: string | null;
  alias?: string | null;
  badges?: readonly AvatarBadge[] | null;
}

interface UserAvatarProps {
  user: AvatarUser;
  /** Diameter in pixels. */
  size?: number;
}

/** A member in a circle: the photo or the initials, with ring and badges where these are in use. */
export function UserAvatar({ user, size = 38 }: UserAvatarProps) {
  const badges = visibleBadges(useBadgesEnabled() ? user.badges : null);
  const ring = profileHighlightColor(badges);
  return (
    <Box>
      <PhotoOrInitials user={user} size={size} />
      {ring && <Ring style={{ width: size, height: size, borderWidth: size / 10, color: ring }} />}
      {badges.length > 0 && (
        <Suspense>
          <UserAvatarBadges badges={badges} size={size} />
        </Suspense>
      )}
    </Box>
  );
}

function PhotoOrInitials({
  user: { avatarSrc, displayName, alias },
  size,
}: Required<UserAvatarProps>) {
  const { indexedBackgrounds } = useTheme().color;
  const src = useImageCrop({ src: avatarSrc, size });
  const { isMissing, onError } = useMissingImage(src);
  const name = displayName || alias || '';

  if (src && !isMissing) {
    return (
      <Photo
        src={src}
        alt={name}
        title={displayName ?? undefined}
        width={size}
        height={size}
        onError={onError}
      />
    );
  }
  const initials = initialsOf(displayName, alias);
  return (
    <Initials
      role={name ? 'img' : undefined}
      aria-label={name || undefined}
      style={{
        height: size,
        minWidth: size,
        lineHeight: `${size}px`,
        fontSize: size / 2.5,
        background: indexedBackgrounds[backgroundIndex(initials)],
      }}
    >
      <span aria-hidden>{initials}</span>
    </Initials>
  );
}

const Box = styled.div`
  position: relative;
  flex: none;
  width: fit-content;
  height: fit-content;
`;

const Ring = styled.div`
  position: absolute;
  top: 0;
  left: 0;
  box-sizing: border-box;
  border: 0 solid currentColor;
  border-radius: 50%;
  pointer-events: none;
`;

const Photo = styled.img`
  display: block;
  border-radius: 50%;
  object-fit: cover;
`;

const Initials = styled.div`
  box-sizing: border-box;
  overflow: hidden;
  padding: 0 0.2em;
  border-radius: 10em;
  color: white;
  font-weight: 600;
  /* Some of the backgrounds are too light for white letters alone. */
  text-shadow: 0 0 1px black;
  text-align: center;
  text-transform: uppercase;
  user-select: none;
`;
