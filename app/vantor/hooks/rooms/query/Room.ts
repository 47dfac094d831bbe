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

/** A choice, page or action that the server offers for a room. */
interface RoomEntry {
  id?: string;
  key?: string;
  value?: string;
  icon?: string;
  /** A phrase id if `translate` is set, otherwise literal text. */
  label?: string;
  translate?: boolean;
  extraProps?: Record<string, string | number>;
  href?: string;
  count?: number;
}

/** The shape of a room's `typeSpecificProps`. */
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
