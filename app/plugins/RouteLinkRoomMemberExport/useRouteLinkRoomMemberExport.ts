/*
 * Puts an export entry before a room's actions. Its callback requests the member list as CSV, then
 * either passes the result to the download or shows an error.
 */
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { downloadLate } from 'app/_helpers/downloadFile';
import { useTranslate } from 'app/_translate';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import type { RoomAction } from 'app/vantor/hooks/rooms/query/Room';
import { useRoomUsersCSV } from 'app/vantor/hooks/rooms/query/useRoomUsersCSV';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';

interface Options {
  options?: RoomAction[];
  roomId: string;
}

/** While the plugin is active, puts a download of the member list before a room's own actions. */
export function useRouteLinkRoomMemberExport({ options, roomId }: Options) {
  const { isPluginActive } = usePlugins({ type: PluginType.RouteLinkRoomMemberExport });
  const { getRoomUsersCSV, loading } = useRoomUsersCSV();
  const { enqueueError } = useErrorSnackbar();
  const failure = useTranslate({ id: 'export_member_list_failed' });
  // Stands after the hooks, because React needs the same hook calls in each render. A missing list
  // is returned as it is, so the export never appears alone in its place.
  if (!isPluginActive || !options) return options;

  const callback = async () => {
    // Choosing the entry again during an export does nothing.
    if (loading) return;
    // A rejection goes to `markHandled`. If no result comes of it, or the answer is empty, the
    // error below is shown.
    const result = await getRoomUsersCSV({ roomId }).catch(markHandled);
    if (result?.getRoomUsersCSV) downloadLate(result.getRoomUsersCSV);
    else enqueueError(failure);
  };
  // A new array leaves the caller's list unchanged.
  return [
    { id: 'export_member_list', label: 'export_member_list', icon: 'faUsers', callback },
    ...options,
  ];
}
