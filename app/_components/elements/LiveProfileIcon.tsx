import { useOnlinePresence } from 'app/vantor/hooks/user/OnlinePresenceContext/OnlinePresenceContext';
import { memo, useEffect } from 'react';
import { ProfileIcon, type ProfileIconProps } from './ProfileIcon';

interface LiveProfileIconProps extends ProfileIconProps {
  user: ProfileIconProps['user'] & { id: number };
}

/** A member's avatar with a live online status dot. */
export const LiveProfileIcon = memo(function LiveProfileIcon(props: LiveProfileIconProps) {
  const { register, isOnline } = useOnlinePresence(props.user.id);
  useEffect(register, [register]);
  return <ProfileIcon showOnlineStatus isOnline={isOnline} {...props} />;
});
