import { createDashboardContext } from 'app/_views/Dashboards/createDashboardContext';
import { useRefetchOnNewPost } from 'app/_views/Dashboards/useRefetchOnNewPost';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import { useHelpDeskDashboard } from 'app/vantor/hooks/dashboards/query/useHelpDeskDashboard';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useState } from 'react';

export const DaysBackType = {
  overall: 'overall',
  sevenDays: 'sevenDays',
  thirtyDays: 'thirtyDays',
} as const;
export type DaysBackType = keyof typeof DaysBackType;

/** The period as the query takes it, and as URLs do. */
const DaysBackMap = { overall: 0, sevenDays: 7, thirtyDays: 30 };
export const DaysBackParamMap = { ...DaysBackMap, overall: 'all' };

function useHelpDeskPage() {
  const roomId = parseId(useRoomPostListContext().roomId);
  const [daysBackStateType, onSetDaysBack] = useState<DaysBackType>(DaysBackType.overall);
  const daysBack = DaysBackMap[daysBackStateType];
  const [isEditing, setEditing] = useState(false);
  const { data, lastData, ...query } = useHelpDeskDashboard({ roomId, daysBack });
  useRefetchOnNewPost(roomId, query);
  const { summary = [], status = [], urgency = [], category = [], assignees } = data ?? {};
  return {
    ...{ roomId, daysBack, daysBackStateType, onSetDaysBack },
    ...{ summary, status, urgency, category, assignees, isEditing, setEditing },
    // The chosen fields are the same for all periods, and their editor stays open in between.
    customMaps: lastData?.customMaps,
    ...query,
    hasData: Boolean(data),
    // Not during a refetch: the spinner would unmount an open field editor.
    loading: query.loading && !data,
  };
}

export const [withHelpDeskContext, useHelpDeskContext] = createDashboardContext(useHelpDeskPage);
