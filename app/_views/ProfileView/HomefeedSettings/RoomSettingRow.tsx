import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { useSetHideRoomPostsFromHomefeed } from 'app/vantor/hooks/rooms/mutations/useSetHideRoomPostsFromHomefeed';
import { useSetShowRoomPostsInHomefeed } from 'app/vantor/hooks/rooms/mutations/useSetShowRoomPostsInHomefeed';
import type { RoomSummary } from 'app/vantor/hooks/rooms/query/useRooms';
import { memo } from 'react';
import { SwitchRow } from '../SwitchRow';

/** Whether a room's posts show in the home feed. Administrators may have locked the choice. */
export const RoomSettingRow = memo(function RoomSettingRow({ room }: { room: RoomSummary }) {
  const { setShowRoomPostsInHomefeed } = useSetShowRoomPostsInHomefeed({ roomId: room.id });
  const { setHideRoomPostsFromHomefeed } = useSetHideRoomPostsFromHomefeed({ roomId: room.id });
  const isShown = Boolean(room.showPostsInHomefeed);
  return (
    <SwitchRow>
      <IconImageSvgPreview src={room.iconUrl} svgIcon={room.svgIcon} size={80} border="square" />
      <Checkbox
        inlineLabel
        variant={CheckboxVariant.switch}
        label={room.name}
        checked={isShown}
        locked={Boolean(room.homefeedRemovalLocked)}
        lockedAndDeselected={!isShown}
        onChange={isShown ? setHideRoomPostsFromHomefeed : setShowRoomPostsInHomefeed}
      />
    </SwitchRow>
  );
});
