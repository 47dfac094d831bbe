import { AddMembersBlock } from 'app/_views/RoomMembers/AddMembersBlock';
import { useRoomEditorContext, ViewTypes } from './RoomEditorContext';

/** Adds members from the room's members tab, using the editor's working copy. */
export function AddViewRoomMembers({ isAdmin }: { isAdmin: boolean }) {
  const editor = useRoomEditorContext();
  if (!editor) return null;
  const { currentView, setCurrentView, state, dispatch, onSaveMembers, saveLoading } = editor;
  // Who loses the right meanwhile still sees whom they have picked.
  if (!isAdmin && currentView !== ViewTypes.editMembers) return null;
  return (
    <AddMembersBlock
      owners={state.owners}
      members={state.members}
      onChange={({ owners, members }) => {
        dispatch({ type: 'setOwners', owners });
        dispatch({ type: 'setMembers', members });
      }}
      isOpen={currentView !== ViewTypes.view}
      onOpenChange={(isOpen) => setCurrentView(isOpen ? ViewTypes.editMembers : ViewTypes.view)}
      isSaving={saveLoading}
      onSave={onSaveMembers}
    />
  );
}
