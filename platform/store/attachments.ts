export interface Attachment {
  id: number;
  /** The member who uploaded it. */
  ownerId: number;
  name: string;
  url: string;
  note: string;
  /** Human-readable, such as "1.2 MB". */
  size: string;
  /** Without the dot. */
  extension: string;
  thumbnailUrl: string | null;
  /** Media type such as "image/png". */
  type: string;
  typeSpecificProps: Record<string, unknown>;
  visible: boolean;
  required: boolean;
  /** Uploaded, but not part of a published post or comment yet. */
  draft: boolean;
  /** An image embedded in the text, omitted from the file list. */
  inline: boolean;
}
