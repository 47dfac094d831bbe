import type { PhraseId } from './generated/phraseIds';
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
export const adminLevelLabelMap: Record<AdminLevel, PhraseId> = {
  none: 'role_member',
  team: 'role_team',
  app: 'role_app',
  super: 'role_super',
};
