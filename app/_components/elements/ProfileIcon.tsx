import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import type { HTMLAttributes } from 'react';
import { type AvatarUser, UserAvatar } from './UserAvatar';

export interface ProfileIconProps extends HTMLAttributes<HTMLDivElement> {
  user: AvatarUser;
  /** Diameter in pixels. */
  size?: number;
  showOnlineStatus?: boolean;
  isOnline?: boolean;
}

const ROOT_SIZE = 40;

/** A member's avatar, with a dot that says whether the member is online. */
export function ProfileIcon({
  user,
  size = ROOT_SIZE,
  showOnlineStatus = false,
  isOnline = false,
  style,
  ...rest
}: ProfileIconProps) {
  return (
    <Circle {...rest} style={{ fontSize: `${size / ROOT_SIZE}rem`, ...style }}>
      <UserAvatar user={user} size={size} />
      {showOnlineStatus && <OnlineDot size={size} isOnline={isOnline} />}
    </Circle>
  );
}

function OnlineDot({ size, isOnline }: { size: number; isOnline: boolean }) {
  const label = useTranslate({ id: isOnline ? 'online' : 'offline' });
  const diameter = `max(0.5rem, ${0.24 * size}px)`;
  return (
    <Dot
      role="img"
      aria-label={label}
      isOnline={isOnline}
      style={{ top: 0.7 * size, left: 0.75 * size, width: diameter, height: diameter }}
    />
  );
}

const Circle = styled.div`
  position: relative;
  flex: none;
  width: fit-content;
  border-radius: 50%;
`;

const Dot = styled('div', { shouldForwardProp: (name) => name !== 'isOnline' })<{
  isOnline: boolean;
}>`
  position: absolute;
  box-sizing: border-box;
  border: 1px solid ${({ theme }) => theme.color.white};
  border-radius: 50%;
  /* The dot overlaps the first badge and must not block its tooltip. */
  pointer-events: none;
  background: ${({ isOnline }) => (isOnline ? '#27c527' : '#a2a0a0')};
  forced-color-adjust: none;
`;
