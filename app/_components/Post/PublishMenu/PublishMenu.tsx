import { ActionMenu, type ActionMenuProps } from 'app/_components/MenuDropdowns/ActionMenu';
import { useSchedulePostMenuAction } from './useSchedulePostMenuAction';

function usePublishMenuItems() {
  const { schedulePost } = useSchedulePostMenuAction();
  return { schedulePost };
}

/** The other ways to publish a draft. */
export const PublishMenu = (menu: Omit<ActionMenuProps, 'items'>) => (
  <ActionMenu
    anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
    transformOrigin={{ vertical: 'top', horizontal: 'right' }}
    {...menu}
    items={Object.values(usePublishMenuItems())}
  />
);
