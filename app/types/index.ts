import type { AdminLevel } from './generated/schemaEnums';

export {
  AdminLevel,
  GroupType,
  MiniAppAdminLevel,
  MiniAppSecurityType,
  NotificationType,
  SearchEntityType,
  SearchType,
} from './generated/schemaEnums';

/** How each administration level is called where a member's role is shown or chosen. */
export const adminLevelLabelMap: Record<AdminLevel, string> = {
  none: 'Member',
  team: 'Team administrator',
  app: 'App administrator',
  super: 'Super administrator',
};
