import type { RoomState } from 'app/_components/Room/roomState';

export const allowSave = ({ name, folders }: RoomState) =>
  name.trim() !== '' && folders.every((folder) => folder.name.trim() !== '');

/** The input of `EditRoom`. Pictures and people are saved by requests of their own. */
export function toEditRoomInput(roomId: number, state: RoomState, stored: RoomState) {
  const { banner, bannerFile, icon, iconFile, svgIcon, owners, members, ...settings } = state;
  return {
    ...settings,
    roomId,
    hidePostsFromHomefeedChange:
      state.options?.hidePostsFromHomefeed !== stored.options?.hidePostsFromHomefeed,
  };
}
