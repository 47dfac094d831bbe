import { useAppSettings } from 'lib/ui';
import type { AvatarBadge } from './avatarBadges';
import { UserAvatarBadge } from './UserAvatarBadge';

interface UserAvatarBadgesProps {
  /** The visible ones. */
  badges: readonly AvatarBadge[];
  /** The avatar's diameter in pixels. */
  size: number;
}

/** The badges around an avatar: all of them with `unlimited_badges`, else only the first. */
export default function UserAvatarBadges({ badges, size }: UserAvatarBadgesProps) {
  const { badge_settings } = useAppSettings();
  const shown = badge_settings?.unlimited_badges ? badges : badges.slice(0, 1);
  return shown.map(({ id, badge }, index) => (
    <UserAvatarBadge key={id} badge={badge} index={index} total={shown.length} size={size} />
  ));
}
