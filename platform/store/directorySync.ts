import type { SyncJobStatus } from '../generated/resolvers';
import type { Member } from './members';

/** There is one per organisation; its lists are read from the store. */
export interface SettingsDocument {
  id: number;
}

export type ConnectionSettings = Record<string, unknown>;

/** A way for members to sign in. */
export interface AuthServer {
  id: number;
  name: string;
  type: string;
  settings: ConnectionSettings;
  deleted: boolean;
  locked: boolean;
}

export interface UserAttributeMapping {
  profileFormKey: string;
  syncKey: string;
  required: boolean;
  custom: boolean;
}

export interface ExclusionRule {
  type: string;
  matchType: string;
  rule: string;
}

/** Takes members from an outside directory and keeps them up to date. */
export interface DirectorySync {
  id: number;
  name: string;
  type: string;
  active: boolean;
  /** Unix seconds. */
  lastActivity: number | null;
  settings: ConnectionSettings;
  userAttributes: UserAttributeMapping[];
  userExclusionOptions: ExclusionRule[];
  authServerId: number | null;
  /** Of the latest job; null before the first one. */
  jobStatus: SyncJobStatus | null;
  /** The ids of the members that were taken from it, by their user name in the directory. */
  accounts: Map<string, number>;
  deleted: boolean;
}

/** A job that has not ended. */
export interface SyncJob {
  /** Unix seconds. */
  startedAt: number;
  startedBy: Member;
}
