/** One record per member and search string. */
export interface SavedSearch {
  id: number;
  memberId: number;
  name: string;
  /** The search string, exactly as the client sent it. */
  params: string;
  subscribed: boolean;
  createdTimestamp: number;
}
