import { CalendarViewType } from 'app/_views/CalendarView/calendarPages';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { parseId } from 'app/vantor/hooks/shared/parseId';

/** The view that a calendar opens in. The main calendar has no `roomId`. */
export function useCalendarDefaultViewPlugin({ roomId }: { roomId?: number }) {
  const { data } = usePlugins({ type: PluginType.CalendarDefaultView });
  const { location, viewType, roomId: pluginRoomId = '0' } = data[0]?.typeSpecificProps ?? {};
  const applies =
    location === 'all' ||
    (roomId ? location === 'room' && parseId(pluginRoomId) === roomId : location === 'main');
  const view = Object.values(CalendarViewType).find((known) => known === viewType);
  return { defaultView: (applies && view) || CalendarViewType.month };
}
