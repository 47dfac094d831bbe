import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { defaultOptions, type RoomOptions } from './Settings/roomOptions';

type RoomPrivacy = 'public' | 'private';

/** A folder's form, as a picker entry with the id "form-<id>". */
export interface FormEntry extends Omit<SearchEntity, 'type'> {
  /** The form's type, such as "event". */
  type?: string | null;
}

export interface FolderRow {
  /** A number if the folder is stored, a UUID if it has yet to be created. */
  id: number | string;
  name: string;
  form: FormEntry;
}

export const isStoredFolder = (folder: FolderRow): folder is FolderRow & { id: number } =>
  typeof folder.id === 'number';

/** The working copy of a room in the editor and the creator. */
export interface RoomState {
  /** A URL; a data URL while `iconFile` is waiting to be uploaded. */
  icon?: string;
  iconFile?: File | null;
  /** A designed icon. It excludes an image. */
  svgIcon?: SvgIcon | null;
  /** A URL; a data URL while `bannerFile` is waiting to be uploaded. */
  banner: string;
  bannerFile?: File | null;
  name: string;
  /** HTML. */
  description: string;
  visibility: RoomPrivacy;
  options?: RoomOptions;
  defaultPostListOption: string;
  defaultDashboardOption?: string;
  defaultMobileViewOption: string;
  /** People and groups to add; never those who already belong to the room. */
  owners: SearchEntity[];
  members: SearchEntity[];
  folders: FolderRow[];
}

export const DEFAULT_STATE: RoomState = {
  icon: '',
  iconFile: null,
  svgIcon: null,
  banner: '',
  bannerFile: null,
  name: '',
  description: '',
  visibility: 'private',
  options: defaultOptions,
  defaultPostListOption: '',
  defaultDashboardOption: '',
  defaultMobileViewOption: 'postList',
  owners: [],
  members: [],
  folders: [],
};

type SetOption = {
  [Name in keyof RoomOptions]-?: { name: Name; value: RoomOptions[Name] };
}[keyof RoomOptions];

/** The actions that both the editor's and the creator's reducer accept. */
export type RoomAction =
  | ({ type: 'setIcon' } & Pick<RoomState, 'icon' | 'iconFile' | 'svgIcon'>)
  | ({ type: 'setBanner' } & Pick<RoomState, 'banner' | 'bannerFile'>)
  | { type: 'setName'; name: string }
  | { type: 'setDescription'; description: string }
  | { type: 'setVisibility'; visibility: RoomPrivacy }
  | ({ type: 'setRoomOption' } & SetOption)
  | { type: 'setDefaultPostListOption'; value: string }
  | { type: 'setDefaultDashboardOption'; value: string }
  | { type: 'setDefaultMobileViewOption'; value: string }
  | { type: 'setOwners'; owners: SearchEntity[] }
  | { type: 'setMembers'; members: SearchEntity[] }
  | { type: 'updateFolders'; folders: FolderRow[] };

/** The `context` prop of the sections that the editor and the creator share. */
export interface RoomSectionContext {
  state: RoomState;
  dispatch: (action: RoomAction) => void;
  /** The stored room being edited. Only the editor sets it; without it a section sends nothing. */
  roomId?: number;
}

/** Handles the shared actions. A reducer with more actions calls it in its `default` case. */
export function roomReducer<State extends RoomState>(state: State, action: RoomAction): State {
  switch (action.type) {
    case 'setIcon':
      return { ...state, icon: action.icon, iconFile: action.iconFile, svgIcon: action.svgIcon };
    case 'setBanner':
      return { ...state, banner: action.banner, bannerFile: action.bannerFile };
    case 'setName':
      return { ...state, name: action.name };
    case 'setDescription':
      return { ...state, description: action.description };
    case 'setVisibility':
      return { ...state, visibility: action.visibility };
    case 'setRoomOption':
      return { ...state, options: { ...state.options, [action.name]: action.value } };
    case 'setDefaultPostListOption':
      return { ...state, defaultPostListOption: action.value };
    case 'setDefaultDashboardOption':
      return { ...state, defaultDashboardOption: action.value };
    case 'setDefaultMobileViewOption':
      return { ...state, defaultMobileViewOption: action.value };
    case 'setOwners':
      return { ...state, owners: action.owners };
    case 'setMembers':
      return { ...state, members: action.members };
    case 'updateFolders':
      return { ...state, folders: action.folders };
    default:
      throw new Error();
  }
}
