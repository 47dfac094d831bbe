import type { RoomState } from './roomState';

/** Leaves out what can't outlast the session: files to upload, and the pictures shown for them. */
export const withoutFiles = <State extends RoomState>(
  state: State,
  { icon, banner }: RoomState,
): State => ({
  ...state,
  ...(state.iconFile && { icon, iconFile: null }),
  ...(state.bannerFile && { banner, bannerFile: null }),
});
