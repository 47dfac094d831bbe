export interface Attachment {
  id: number;
  name: string;
  url: string;
  note: string;
  /** As people read it, such as "1.2 MB". */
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
  /** An image inside a text, left out of the list of files. */
  inline: boolean;
}
