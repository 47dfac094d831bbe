import type { RoomSectionContext } from '../roomState';
import { ChoiceSelect } from './ChoiceSelect';
import type { ViewOptions } from './usePostListDashboardOptions';

/** Sets the post list, the dashboard page and the phone view that the room opens with. */
export function PostListDashboard({ context }: { context: RoomSectionContext & ViewOptions }) {
  const { state, dispatch } = context;
  return (
    <>
      <ChoiceSelect
        labelId="post_list_display"
        options={context.postListOptions}
        value={state.defaultPostListOption}
        onChange={(value) => dispatch({ type: 'setDefaultPostListOption', value })}
      />
      <ChoiceSelect
        labelId="default_room_dashboard"
        options={context.dashboardOptions}
        value={state.defaultDashboardOption}
        onChange={(value) => dispatch({ type: 'setDefaultDashboardOption', value })}
      />
      <ChoiceSelect
        labelId="default_mobile_view"
        options={context.mobileViewOptions}
        value={state.defaultMobileViewOption}
        onChange={(value) => dispatch({ type: 'setDefaultMobileViewOption', value })}
      />
    </>
  );
}
