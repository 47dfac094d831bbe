/** A part of a room; all its posts are made from one form. */
export interface Folder {
  id: number;
  roomId: number;
  name: string;
  formId: number;
  /** Members who want to be notified of each new post in it. */
  subscriberIds: Set<number>;
  /** Address whose mails become posts; for help desks only. */
  inboundEmail?: string;
}
