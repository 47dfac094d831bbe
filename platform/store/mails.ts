/** A mail that a real server would have sent. */
export interface Mail {
  to: string;
  subject: string;
  /** The mail's purpose and the parameters of its links. */
  values: Record<string, string>;
  /** The attached report. */
  csv?: string;
  /** The content of a newsletter. */
  html?: string;
  /** The names of a newsletter's attached files. */
  files?: string[];
}

export type MailListener = (mail: Mail) => void;

export type LinkPurpose = 'password' | 'verifyEmail';

/** What the token of a single-use link stands for. */
export interface MailedLink {
  purpose: LinkPurpose;
  memberId: number;
  /** The address that it was mailed to. */
  to: string;
  /** In Unix seconds. */
  expires: number;
}
