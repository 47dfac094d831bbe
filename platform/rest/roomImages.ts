/*
 * Saves an uploaded picture as a room's banner or icon, chosen by the form field it came in, after
 * checking that the caller administers the room. The file is stored before its URL is written to
 * the room.
 */
import { menuChanged } from '../menu/menuChanged';
import { administersRoom } from '../store/rooms';
import { route, signedIn } from './route';
import { Reply } from './send';
import { nothingSent, storeUpload } from './uploads';

export const roomImageRoutes = [
  route(
    'POST /loops/:id.json',
    signedIn(({ store, params, uploads }, caller) => {
      const room = store.rooms.get(Number(params.id));
      if (!room || !administersRoom(room, caller.member)) {
        return new Reply(403, { error: 'You may not change this room' });
      }
      const image = uploads.find(({ field }) => field === 'loop_bg_file' || field === 'loop_icon');
      if (!image) return nothingSent;
      if (!image.type.startsWith('image/')) return new Reply(422, { error: 'Not an image' });
      const url = storeUpload(store, image, caller.member);
      if (image.field === 'loop_bg_file') {
        room.bannerIconUrl = url;
        return { roomBanner: url };
      }
      room.iconUrl = url;
      // A new icon is announced to the room's members; the banner branch has returned before this.
      menuChanged(caller, room.memberIds);
      return { roomIcon: url };
    }),
  ),
];
