import type { ConnectionSettings } from './directorySync';

/** A person as an outside directory knows them. */
export interface DirectoryUser {
  username: string;
  email: string;
  /** The distinguished name of their organisational unit. */
  unit: string;
  /** The distinguished names of their security groups. */
  groups: string[];
  attributes: Record<string, string>;
}

/** A server outside the platform, which only a sync's connection settings open. */
export interface Directory {
  id: number;
  /** The kind of sync that understands it. */
  type: string;
  /** The settings that a connection must have. */
  access: ConnectionSettings;
  users: DirectoryUser[];
}
