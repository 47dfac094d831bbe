import { useApolloClient } from '@apollo/client/react';
import { SET_CUSTOM_HELP_DESK_DASHBOARD_FIELDS } from 'app/vantor/gql/src/dashboards/mutation/setCustomHelpDeskDashboardFields';
import { GET_HELP_DESK_DASHBOARD } from 'app/vantor/gql/src/dashboards/query/getHelpDeskDashboard';
import { GET_ROOM } from 'app/vantor/gql/src/rooms/query/getRoom';
import { roomQueue } from 'app/vantor/hooks/rooms/mutations/roomQueue';
import { refreshQuery } from 'app/vantor/hooks/shared/refreshQuery';
import { useAction } from 'app/vantor/hooks/shared/useAction';

interface Choice {
  customHelpDeskDashboardFields: string[];
}

/** Saves which fields a help desk counts. Resolves once the room and its figures are reloaded. */
export function useSetCustomHelpDeskDashboardFields({
  roomId,
  daysBack,
}: {
  roomId: number;
  daysBack: number;
}) {
  const client = useApolloClient();
  const [save] = useAction(SET_CUSTOM_HELP_DESK_DASHBOARD_FIELDS, (choice: Choice) => ({
    variables: { input: { roomId, ...choice } },
    context: roomQueue(roomId),
  }));

  const setCustomHelpDeskDashboardFields = async (choice: Choice) => {
    const { data } = await save(choice);
    await Promise.all([
      refreshQuery(client, GET_ROOM, { roomId }),
      refreshQuery(client, GET_HELP_DESK_DASHBOARD, { input: { roomId, daysBack } }),
    ]);
    return Boolean(data?.setCustomHelpDeskDashboardFields);
  };
  return { setCustomHelpDeskDashboardFields };
}
