/** A section of a room. All its posts use the same form. */
export interface Folder {
  id: number;
  roomId: number;
  name: string;
  formId: number;
  /** Members who want to be notified of each new post in it. */
  subscriberIds: Set<number>;
  /** Only on a copy in a list of subscriptions: whose flags it reports, instead of the caller's. */
  listedFor?: number;
  /** A help desk's public address, which forwards to the folder's own. */
  inboundEmail?: string;
}
