import type { CourseSeed } from '../course';
import type { ImageSeed } from '../images';

/** A downloadable file; its extension determines the type. */
export type FileSeed =
  | { name: `${string}.pdf`; heading: string; lines: string[] }
  | { name: `${string}.csv`; rows: (string | number)[][] };

export interface CommentSeed {
  by: string;
  text: string;
  images?: ImageSeed[];
  files?: FileSeed[];
  edited?: boolean;
  deleted?: boolean;
  answers?: CommentSeed[];
}

/** A demo post. Times are relative to now, so that the feed always looks recent. */
export interface PostSeed {
  /** "Room/Folder"; private posts go to people instead. */
  in?: string;
  to?: string[];
  by: string;
  /** Hours since it was published. */
  ago: number;
  title: string;
  /** `storedHTML` markup; "{{tarn at dawn|portrait|240}}" inserts an image 240 pixels wide. */
  text: string;
  /** Raw HTML, stored unchanged instead of `text`. */
  html?: string;
  images?: ImageSeed[];
  files?: FileSeed[];
  /** Name of a video in the demo's media. In a course it must be watched to the end. */
  video?: string;
  course?: CourseSeed;
  comments?: CommentSeed[];
  /** Days from today, start hour and duration in hours. Without an hour, it lasts all day. */
  event?: {
    day: number;
    hour?: number;
    hours?: number;
    days?: number;
    weekly?: boolean;
    place: string;
    /** Username of the contact person. */
    contact?: string;
  };
  /** Due date in days from today, the assignees, and which of them have started or finished. */
  task?: { due: number; who: string[]; busy?: string[]; done?: string[] };
  /** Days from today, and the username of the host. */
  tasting?: { day: number; host: string };
  /** Further values by field name. */
  form?: Record<string, unknown>;
  edited?: boolean;
  featured?: boolean;
  archived?: boolean;
  quiet?: boolean;
  /** Unpublished: a draft, or a post scheduled this many days ahead. */
  draft?: boolean;
  scheduled?: number;
}
