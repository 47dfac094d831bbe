/*
 * Shape of an audit record: who did what to which object.
 */
import type { AuditObjectType } from '../generated/resolvers';

export interface AuditEntry {
  id: number;
  userId: number;
  action: string;
  object: AuditObjectType;
  logData: unknown;
  /** Unix seconds. */
  timestamp: number;
}
