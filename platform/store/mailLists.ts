import type { BlacklistType } from '../generated/resolvers';

/** A blocked sender. The platform receives no mail, so it only keeps the list. */
export interface BlacklistEntry {
  id: number;
  text: string;
  type: BlacklistType;
  deleted: boolean;
}
