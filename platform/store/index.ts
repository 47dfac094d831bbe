import type { Attachment } from './attachments';
import type { Badge } from './badges';
import type { Choices } from './choices';
import type { Comment } from './comments';
import type { StoredFile } from './files';
import type { Folder } from './folders';
import type { Form } from './forms';
import type { Group } from './groups';
import type { Inboxes } from './inbox';
import { Marks } from './marks';
import type { Member } from './members';
import { newMenu } from './menu';
import { newOrganisation } from './organisation';
import type { Plugin } from './plugins';
import type { Post } from './posts';
import type { Room, RoomTemplate } from './rooms';
import { Sessions } from './sessions';
import { Table } from './table';

/** A mail that a real server would have sent. */
export interface Mail {
  to: string;
  subject: string;
  /** What the mail is for, with the values its links carry. */
  values: Record<string, string>;
}

/** Everything one running platform remembers. Each domain adds its own tables. */
export function createStore(url: string) {
  return {
    /** The platform's own address, for links and pictures. */
    url,
    organisation: newOrganisation(),
    sessions: new Sessions(),
    members: new Table<Member>(),
    groups: new Table<Group>(),
    badges: new Table<Badge>(),
    /** How many awards there were so far; the next one's id follows. */
    awardedBadges: 0,
    rooms: new Table<Room>(),
    roomTemplates: [] as RoomTemplate[],
    folders: new Table<Folder>(),
    forms: new Table<Form>(),
    posts: new Table<Post>(),
    /** How many posts were published so far; see `publishedAs`. */
    publishedPosts: 0,
    comments: new Table<Comment>(),
    attachments: new Table<Attachment>(),
    /** Members who have opened a post, with the time of the last look. */
    views: new Marks(),
    likes: new Marks(),
    bookmarks: new Marks(),
    /** Members who follow a post. */
    followers: new Marks(),
    commentLikes: new Marks(),
    /** Members who are in the middle of a film, by the film's attachment id. */
    filmsBegun: new Marks(),
    /** Members who have gone through the material that a post requires. */
    materialDone: new Marks(),
    /**
     * "Mark all as read" by room id (0 for the private posts): up to which post, by `publishedAs`.
     */
    readUntil: new Marks(),
    /** What members answered to a post that asks each reader, by post id and member id. */
    answers: new Map<number, Map<number, unknown>>(),
    inboxes: new Map() as Inboxes,
    plugins: new Table<Plugin>(),
    menu: newMenu(),
    /** By member id; see `choicesOf`. */
    choices: new Map<number, Choices>(),
    /** Whom an element of the screens is hidden from, by the element's name. */
    showHideSettings: new Map<string, unknown>(),
    /** Member id to the time of the last sign of life, in Unix seconds. */
    onlineSince: new Map<number, number>(),
    /** Uploaded and generated files by path below the file address. */
    files: new Map<string, StoredFile>(),
    mails: [] as Mail[],
    /** Tokens of mailed password links, with the member each is for. */
    passwordTokens: new Map<string, number>(),
    /** Registered phones by device id. */
    devices: new Map<string, Record<string, unknown> & { memberId: number }>(),
    /** Reports of failed sign-ins, newest last. */
    signInFailures: [] as { username?: string; error?: string }[],
  };
}

export type Store = ReturnType<typeof createStore>;
