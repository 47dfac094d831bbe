import { useTranslate } from 'app/_translate';
import { useRoomOnlinePresence } from 'app/vantor/hooks/user/OnlinePresenceContext/useRoomOnlinePresence';
import { styled } from 'lib/styling';

const ONLINE = '#28c628';
const OFFLINE = '#a2a0a0';

/** A room link's id is one letter followed by the room id. */
const roomIdOf = (id: string | number) =>
  typeof id === 'number' ? id : Number.parseInt(id.slice(1), 10);

interface OnlineStatusIndicatorProps {
  id: string | number;
  formType: string;
}

/** Shows whether the other member of a one-to-one chat is online. */
export function OnlineStatusIndicator({ id, formType }: OnlineStatusIndicatorProps) {
  const { hasOnlineStatus, isOnline } = useRoomOnlinePresence({
    roomId: roomIdOf(id),
    roomType: formType,
  });
  const label = useTranslate({ id: isOnline ? 'online' : 'offline' });
  if (!hasOnlineStatus) return null;
  return <Dot role="img" aria-label={label} style={{ background: isOnline ? ONLINE : OFFLINE }} />;
}

const Dot = styled.span`
  forced-color-adjust: none;
  position: absolute;
  top: 0.375rem;
  left: -0.125rem;
  width: 0.5rem;
  height: 0.5rem;
  border: 1px solid #ffffff;
  border-radius: 50%;
`;
