/*
 * Adds a form, a folder with one post, and a set of plugins to the store. Each step uses ids from
 * the one before: the copied form's id goes into the folder, and both ids go into the post. The
 * rooms, the discussion form and the member 'aroha' are looked up first, so they have to exist by
 * then.
 */
import { secondsNow } from '../clock';
import { found } from '../guards';
import type { Store } from '../store';
import { storeFile } from '../store/files';
import { newPlugin } from '../store/plugins';
import { newPost } from '../store/posts';
import { FORMS } from './forms';
import { idOf } from './rooms';

const DAY = 24 * 3600;

/** A folder of sales posts in the harbour shop, and plugins that only its manager, Aroha, gets. */
export function seedHarbourPlugins(store: Store): void {
  const roomIdOf = (name: string) =>
    found(
      store.rooms.find((room) => room.name === name),
      'Room',
    ).id;
  const roomId = roomIdOf('Harbour shop');
  const tableId = roomIdOf('Kitchen table');
  const aroha = idOf('aroha');

  const discussion = found(store.forms.get(FORMS.discussion), 'Form');
  // The deep copy keeps nested parts separate from the discussion form, and the fields after the
  // spread replace the copied ones.
  const { id: formId } = store.forms.add({
    ...structuredClone(discussion),
    id: 30,
    name: 'Property',
    type: 'property_sales',
    canCreateFolder: false,
    searchable: false,
  });
  const folder = store.folders.add({ roomId, formId, name: 'To let', subscriberIds: new Set() });
  const value = '<p>Two rooms above the shop, a stove, and the first ferry as an alarm clock.</p>';
  store.posts.add(
    newPost({
      roomId,
      folderId: folder.id,
      formId,
      authorId: aroha,
      title: 'The net loft, free from May',
      form: { text: { name: 'text', value } },
      status: 'published',
      publishedAs: -90,
      createdTimestamp: secondsNow() - 90 * DAY,
    }),
  );

  // Every plugin added here gets the same access list, which names one user. Options default to
  // none and the plugin to active.
  const add = (type: string, label: string, options = {}, active = true) =>
    store.plugins.add(
      newPlugin({
        type,
        label,
        options,
        active,
        acl: {
          security: 'custom',
          includeUserGroupIds: [{ type: 'user', id: aroha }],
          excludeUserGroupIds: [],
        },
      }),
    );
  add('SalesBoost', 'Presentations for lets');
  add('PostShareButton', 'Mail a harbour post', { roomId });
  add('RoomDescriptionLinks', 'My harbour posts', { roomId, formId: FORMS.discussion });
  add('RouteLinkRoomMemberExport', 'Member lists as CSV');
  // This plugin gets the room id as text, while the others here get it unconverted.
  add('CustomLikeIcon', 'Stars at the harbour', {
    faIcon: 'faStar',
    visibility: 'room',
    roomId: String(roomId),
  });
  add('ShowApproval', 'Harbour news for everybody', {
    roomIds: [roomId],
    formIds: [FORMS.discussion],
    approvedFolderId: store.folders.find((one) => one.roomId === tableId)?.id,
  });
  // The script is stored first because the plugin's options need its URL. The final false adds the
  // plugin switched off.
  const script = "console.info('Greetings from the harbour');";
  const url = storeFile(store, 'scripts/greeting.js', script, 'text/javascript');
  add('InjectableScript', 'Console greeting', { type: 'genericUrl', url }, false);
}
