import type { MiniAppPermissionInput } from '../generated/resolvers';
import { isAdministrator, type Member } from './members';

/** A cloud account that hosts mini apps. Its keys aren't kept. */
export interface MiniAppAccount {
  id: number;
  name: string;
  domain: string;
  /** Who may manage the account and its apps, as the administrator chose. */
  permissions: Record<'manageAccount' | 'manageApps', MiniAppPermissionInput>;
  createdTimestamp: number;
  updatedTimestamp: number;
}

/** Only administrators manage mini apps, and of some accounts only super administrators. */
export const managesApps = (member: Member, { permissions }: MiniAppAccount) =>
  isAdministrator(member) &&
  (permissions.manageApps.value !== 'super' || member.adminLevel === 'super');

export interface MiniApp {
  id: number;
  accountId: number;
  name: string;
  type: 'php' | 'zip_frontend';
  status: string;
  stepsDone: number;
  createdTimestamp: number;
  updatedTimestamp: number;
  /** Absent if none was asked for. */
  databasePassword?: string;
  roomIds: number[];
  groupIds: number[];
  /** The path under which the app is served; empty until it is set. */
  endpoint: string;
  desiredCount: number;
  runningCount: number;
  lastEvent: string;
  display: { title: string; iconUrl: string; screenType: string };
  /** The menu link through which members open the app; 0 before the first deployment. */
  pluginId: number;
}
