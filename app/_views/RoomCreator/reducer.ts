/*
 * Adds the template choice to the shared room state: two actions are handled here, and any other
 * goes on to roomReducer with the whole creator state.
 */
import { type RoomAction, type RoomState, roomReducer } from 'app/_components/Room/roomState';
import type { RoomTemplate } from 'app/vantor/hooks/rooms/query/useRoomTemplates';

export interface RoomCreatorState extends RoomState {
  /** Empty until a template is picked; absent in a copy. */
  selectedTemplate?: Partial<RoomTemplate>;
}

export type RoomCreatorActionType =
  | RoomAction
  | { type: 'setSelectedTemplate'; template: RoomTemplate }
  | ({ type: 'resetTemplateOptions' } & Pick<RoomState, 'folders' | 'options'>);

export function reducer(state: RoomCreatorState, action: RoomCreatorActionType): RoomCreatorState {
  switch (action.type) {
    case 'setSelectedTemplate':
      return { ...state, selectedTemplate: action.template };
    case 'resetTemplateOptions':
      // Both are replaced outright, so folders and options edited before are lost, while the rest,
      // including the selected template, stays.
      return { ...state, folders: action.folders, options: action.options };
    default:
      return roomReducer(state, action);
  }
}
