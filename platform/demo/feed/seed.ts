import type { Picture } from '../pictures';

/** A file to download: its name says its kind. */
export type FileSeed =
  | { name: `${string}.pdf`; heading: string; lines: string[] }
  | { name: `${string}.csv`; rows: (string | number)[][] };

export interface CommentSeed {
  by: string;
  text: string;
  answers?: CommentSeed[];
}

/** A post of the demo organisation. Times are told from now, so that the feed is always fresh. */
export interface PostSeed {
  /** "Room/Folder"; private posts go to people instead. */
  in?: string;
  to?: string[];
  by: string;
  /** Hours since it was published. */
  ago: number;
  title: string;
  /** In the markup of `storedHTML`; "{{tarn at dawn|portrait|240}}" places a picture 240 pixels wide. */
  text: string;
  /** Stored as it stands, in place of the text. */
  html?: string;
  pictures?: Picture[];
  files?: FileSeed[];
  /** Name of a film among the demo's media; a course asks that it be seen to the end. */
  film?: string;
  comments?: CommentSeed[];
  /** Days from today, starting hour, and hours it takes; all day without them. */
  event?: {
    day: number;
    hour?: number;
    hours?: number;
    days?: number;
    weekly?: boolean;
    place: string;
    /** Whom readers can write to. */
    ask?: string;
  };
  /** Days from today, and who is to do it; who is at work on it, and who has done their part. */
  task?: { due: number; who: string[]; busy?: string[]; done?: string[] };
  /** Further values by field name. */
  form?: Record<string, unknown>;
  edited?: boolean;
  featured?: boolean;
  archived?: boolean;
  quiet?: boolean;
  /** Not out yet: a draft, or a post that goes out in so many days. */
  draft?: boolean;
  scheduled?: number;
}
