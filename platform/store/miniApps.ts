/** A cloud account that hosts mini apps. Its keys aren't kept. */
export interface MiniAppAccount {
  id: number;
  name: string;
  domain: string;
  /** Who may manage the account and its apps, as the administrator chose. */
  permissions: unknown;
  createdTimestamp: number;
  updatedTimestamp: number;
}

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
