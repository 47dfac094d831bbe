import type { roomDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

/** The settings that a room's owners control. */
export interface RoomSettings {
  doNotHideFromHomefeed?: boolean;
  doNotAllowLeaving?: boolean;
  allowRoomOwnersToFeaturePosts?: boolean;
  subscribeAllMembers?: boolean;
  hidePostsFromHomefeed?: boolean;
  sortAlpha?: boolean | string;
  onlyOwnersPost?: boolean;
  prohibitComments?: boolean;
  requestRoom?: boolean;
  wiki?: boolean;
  autoArchive?: { isActive: boolean; daysAfter: number };
}

/** A choice of the room's post list: all posts, a view such as open tasks, or a folder. */
interface FolderOption {
  value: string;
  /** A phrase id if `translate` is set, otherwise literal text. */
  label: string;
  translate?: boolean;
  extraProps?: Record<string, string | number>;
  /** Indented under the group label before it. */
  suboption?: boolean;
  disabled?: boolean;
  isGroupLabel?: boolean;
}

/** `label` is a phrase id, `icon` the name of a system icon. */
interface Labelled {
  label: string;
  icon: string;
}

/** A line of the room's settings summary. */
interface RoomSettingLine extends Labelled {
  key: string;
  count?: number;
}

export interface RoomDashboard extends Labelled {
  key: string;
  href: string;
  customSettings?: { customHelpDeskDashboardFields?: string[] };
}

/** Something the member may do with the room. */
export interface RoomAction extends Labelled {
  id: string;
  href?: string;
}

/** The shape of a room's `typeSpecificProps`. */
export interface RoomProps {
  /** The room's description. */
  roomDetails?: string;
  roomSettings?: RoomSettings;
  /** What members may do in the room, by key. */
  settings?: RoomSettingLine[];
  /** The list of posts that the room opens with, out of `options`. */
  defaultValue?: string;
  options?: FolderOption[];
  /** The page that the room opens with, out of `dashboards`. */
  selectedDashboard?: string;
  dashboards?: RoomDashboard[];
  /** What phones show first. */
  mobileView?: 'postList' | 'dashboardPage';
  roomActions?: RoomAction[];
  postCreationInfo?: {
    canRoomNotify: boolean;
    isRequestRoom: boolean;
    membersSubscribedToRoom: number;
    visibility: string;
  };
}

type Details = roomDetailsFieldsFragment;

export interface RoomFolder extends Omit<Details['folders'][number], 'typeSpecificProps'> {
  typeSpecificProps?: {
    /** Mails to this address become posts. */
    email?: string;
    /** A help desk's public address, which forwards to `email`. */
    inboundEmail?: string;
  } | null;
}

export interface Room extends Omit<Details, 'typeSpecificProps' | 'folders'> {
  folders: RoomFolder[];
  typeSpecificProps?: RoomProps | null;
}
