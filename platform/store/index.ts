import type { Attachment } from './attachments';
import type { AuditEntry } from './auditLog';
import type { Badge } from './badges';
import type { ChatMessage } from './chat';
import type { Choices } from './choices';
import type { Collection } from './collections';
import type { Comment } from './comments';
import type { DataSet, DataSetRow } from './dataSets';
import type { Directory } from './directories';
import type { AuthServer, DirectorySync, SyncJob } from './directorySync';
import type { StoredFile } from './files';
import type { Folder } from './folders';
import type { Form, FormFieldTemplate } from './forms';
import type { Group, GroupGrants } from './groups';
import type { Inboxes } from './inbox';
import type { BlacklistEntry } from './mailLists';
import type { Mail, MailedLink, MailListener } from './mails';
import { Marks } from './marks';
import type { Member } from './members';
import { newMenu } from './menu';
import type { MiniApp, MiniAppAccount } from './miniApps';
import type { PreparedAccount, Site } from './newcomers';
import type { Newsletter, NewsletterJob } from './newsletters';
import { newOrganisation } from './organisation';
import type { Plugin } from './plugins';
import type { Post } from './posts';
import type { ProfitCenter } from './profitCenters';
import type { Room, RoomTemplate } from './rooms';
import type { SavedSearch } from './savedSearches';
import { Sessions } from './sessions';
import { Table } from './table';
import type { Place, Visit } from './visits';

/** The in-memory state of one platform instance. Each domain adds its own tables. */
export function createStore(url: string, pluginServerUrl: string, onLinkMailed?: MailListener) {
  return {
    /** The platform's base URL, for links and images. */
    url,
    /** The base URL of the plugin server that the organisation trusts. */
    pluginServerUrl,
    organisation: newOrganisation(),
    sessions: new Sessions(),
    members: new Table<Member>(),
    /** The manager's id, by the id of the member who reports to them. */
    reportsTo: new Map<number, number>(),
    preparedAccounts: new Set<PreparedAccount>(),
    /** Other organisations that know a member, by username. */
    otherSites: new Map<string, Site[]>(),
    /** Starts above the ids that a member's first addresses derive from the member's id. */
    lastEmailId: 1_000_000,
    groups: new Table<Group>(),
    /** By room id. */
    groupGrants: new Map<number, GroupGrants>(),
    authServers: new Table<AuthServer>(),
    directorySyncs: new Table<DirectorySync>(),
    /** Outside the platform; syncs read them. */
    directories: new Table<Directory>(),
    /** Jobs that have not ended, by the sync's id. */
    syncJobs: new Map<number, SyncJob>(),
    /** Members whom a sync disabled, and enables again if they return to the directory. */
    leftDirectory: new Set<number>(),
    badges: new Table<Badge>(),
    /** Oldest first. */
    auditLog: new Table<AuditEntry>(),
    /** Counter for award ids. */
    awardedBadges: 0,
    rooms: new Table<Room>(),
    roomTemplates: [] as RoomTemplate[],
    folders: new Table<Folder>(),
    /** Only for the list of folders that have used a form. */
    deletedFolders: new Table<Folder>(),
    forms: new Table<Form>(),
    /** The last id given to a form's field. Ids of removed fields aren't used again. */
    lastFormFieldId: 0,
    /** Reusable fields, for the form builder. */
    formFieldTemplates: new Table<FormFieldTemplate>(),
    dataSets: new Table<DataSet>(),
    dataSetRows: new Table<DataSetRow>(),
    posts: new Table<Post>(),
    /** How many posts were published so far; see `publishedAs`. */
    publishedPosts: 0,
    comments: new Table<Comment>(),
    /** Texts with scripts of their own that administrators have written. */
    pages: new Set<string>(),
    attachments: new Table<Attachment>(),
    /** Members who have opened a post, with the time of their last view. */
    views: new Marks(),
    /** The log that analytics are computed from, oldest first. */
    visits: [] as Visit[],
    /** Coordinates by the location in a member's profile. */
    workplaces: new Map<string, Place>(),
    /** The periods for which the organisation's figures have been requested. */
    compiledPeriods: new Set<string>(),
    likes: new Marks(),
    /** Likes that the post's author was told of, also those taken back since. */
    announcedLikes: new Marks(),
    bookmarks: new Marks(),
    /** Members who follow a post. */
    followers: new Marks(),
    commentLikes: new Marks(),
    /** Members who have started a video, by attachment id. */
    videosStarted: new Marks(),
    /** When each uploaded video will be processed, by attachment id. */
    videosDue: new Map<number, number>(),
    /** The files of each video's HLS stream, by attachment id and file name. */
    streams: new Map<number, Map<string, StoredFile>>(),
    /** Members who have opened a document, or gone through a video or course, by attachment id. */
    filesSeen: new Marks(),
    /** The `publishedAs` reached by "mark all as read", by room id (0 for private posts). */
    readUntil: new Marks(),
    /** Viewer input answers, by post id and member id. */
    answers: new Map<number, Map<number, unknown>>(),
    /** Members who were checked in at an event. */
    checkIns: new Marks(),
    chatMessages: new Table<ChatMessage>(),
    /** The id of the last message that each member has read, by room id. */
    chatReadUntil: new Marks(),
    inboxes: new Map() as Inboxes,
    savedSearches: new Table<SavedSearch>(),
    newsletters: new Table<Newsletter>(),
    newsletterJobs: new Table<NewsletterJob>(),
    plugins: new Table<Plugin>(),
    profitCenters: new Table<ProfitCenter>(),
    miniAppAccounts: new Table<MiniAppAccount>(),
    miniApps: new Table<MiniApp>(),
    collections: new Table<Collection>(),
    menu: newMenu(),
    /** By member id; see `choicesOf`. */
    choices: new Map<number, Choices>(),
    /** Who each UI element is hidden from, by element name. */
    showHideSettings: new Map<string, unknown>(),
    /** The rich-text editor's toolbar layout and colours. Without them it uses its defaults. */
    editorSettings: {} as Record<string, unknown>,
    /** Time of the last heartbeat in Unix seconds, by member id. */
    onlineSince: new Map<number, number>(),
    /** Uploaded and generated files, by path relative to `FILES_PATH`. */
    files: new Map<string, StoredFile>(),
    mails: [] as Mail[],
    /** When each member mailed to somebody else's address, in Unix seconds. */
    mailsToOthers: new Map<number, number[]>(),
    blacklist: new Table<BlacklistEntry>(),
    /** Ids of the addresses that get no notifications. */
    suppressedEmails: new Set<number>(),
    /** Single-use links by token. */
    mailedLinks: new Map<string, MailedLink>(),
    onLinkMailed,
    /** Registered phones by device id. */
    devices: new Map<string, Record<string, unknown> & { memberId: number }>(),
    /** Reports of failed sign-ins, newest last. */
    signInFailures: [] as { username?: string; error?: string }[],
  };
}

export type Store = ReturnType<typeof createStore>;
