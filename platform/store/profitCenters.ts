/** A unit of the business for which a member can acknowledge a post. */
export interface ProfitCenter {
  id: number;
  name: string;
  segmentCategory: string;
  segment: string;
}
