import type { roomDetailsFieldsFragment } from 'app/vantor/gql/generated/operations';

/** What the owners have decided about a room. */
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

/** A choice, page or action that the server offers for a room. */
interface RoomEntry {
  id?: string;
  key?: string;
  value?: string;
  icon?: string;
  /** A phrase's id where `translate` says so. */
  label?: string;
  translate?: boolean;
  extraProps?: Record<string, string | number>;
  href?: string;
  count?: number;
}

/** What the server tells of a room beside its plain fields. */
export interface RoomProps {
  /** The room's description. */
  roomDetails?: string;
  roomSettings?: RoomSettings;
  /** What members may do in the room, by key. */
  settings?: RoomEntry[];
  /** The list of posts that the room opens with, out of `options`. */
  defaultValue?: string;
  options?: RoomEntry[];
  /** The page that the room opens with, out of `dashboards`. */
  selectedDashboard?: string;
  dashboards?: RoomEntry[];
  /** What phones show first. */
  mobileView?: 'postList' | 'dashboardPage';
  roomActions?: RoomEntry[];
  postCreationInfo?: {
    canRoomNotify: boolean;
    isRequestRoom: boolean;
    membersSubscribedToRoom: number;
    visibility: string;
  };
}

export interface Room extends Omit<roomDetailsFieldsFragment, 'typeSpecificProps'> {
  typeSpecificProps?: RoomProps | null;
}
