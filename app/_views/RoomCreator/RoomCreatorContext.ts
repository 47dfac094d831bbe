import type { RoomHelpers } from 'app/_components/Room/RoomHelperContext';
import type { RoomTemplate } from 'app/vantor/hooks/rooms/query/useRoomTemplates';
import { createContext, useContext } from 'react';
import type { RoomCreatorActionType, RoomCreatorState } from './reducer';

export interface RoomCreatorContextValue extends Omit<RoomHelpers, 'setFormsInUse'> {
  state: RoomCreatorState;
  dispatch: (action: RoomCreatorActionType) => void;
  selectedTemplate: Partial<RoomTemplate>;
  isAdminOptionsVisible: boolean;
  /** Reports its own failures and never rejects. */
  onSave: () => Promise<void>;
  saveLoading: boolean;
}

export const RoomCreatorContext = createContext<RoomCreatorContextValue | null>(null);

/** Null outside the room creator. */
export const useRoomCreatorContext = () => useContext(RoomCreatorContext);
