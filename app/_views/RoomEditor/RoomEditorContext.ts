import type { RoomHelpers } from 'app/_components/Room/RoomHelperContext';
import type { RoomState } from 'app/_components/Room/roomState';
import { createContext, useContext } from 'react';
import type { RoomEditorActionType } from './reducer';

export const ViewTypes = {
  view: 'view',
  editSettings: 'editSettings',
  editMembers: 'editMembers',
} as const;
export type ViewTypes = keyof typeof ViewTypes;

/** Where the editor can be opened. The settings sections use their value as DOM id. */
export const RoomEditorSection = {
  folders: 'room-edit-folder-section',
  pages: 'room-edit-pages-section',
  owners: 'owners',
} as const;
export type RoomEditorSection = (typeof RoomEditorSection)[keyof typeof RoomEditorSection];

export interface RoomEditor extends Omit<RoomHelpers, 'setFormsInUse'> {
  roomId: number;
  currentView: ViewTypes;
  setCurrentView: (view: ViewTypes) => void;
  /** The working copy. */
  state: RoomState;
  dispatch: (action: RoomEditorActionType) => void;
  /** The saves report their own outcome and never reject. */
  onSaveSettings: () => Promise<void>;
  onSaveMembers: () => Promise<void>;
  saveLoading: boolean;
  isAdminOptionsVisible: boolean;
  isRoomOwner: boolean;
  /** Opens the editor on a section. */
  onScrollToSection: (section: RoomEditorSection) => void;
  /** The requested section, until the editor closes. */
  scrollToSection: RoomEditorSection | null;
}

export const RoomEditorContext = createContext<RoomEditor | null>(null);

/** Null outside the room screen. */
export const useRoomEditorContext = () => useContext(RoomEditorContext);
