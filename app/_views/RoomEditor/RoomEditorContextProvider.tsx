/*
 * Holds the edit state of the room in the route and hands it to the tree below through a context.
 * View, working copy and URL are kept in step: choosing an edit view leads to its tab, and leaving
 * that tab ends the edit. Saving first settles inputs that are still pending, then sends the
 * latest copy, and closes the editor only on success. Kept edits reopen their view once the room
 * is loaded and the member may edit it.
 */
import { useRoomHelperContext } from 'app/_components/Room/RoomHelperContext';
import { useIsAdminOptionsVisible } from 'app/_components/Room/Settings/useIsAdminOptionsVisible';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { history, useHistory } from 'app/_helpers/history';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import { PendingInputs, PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { type PhraseId, useTranslate } from 'app/_translate';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';
import {
  type ReactNode,
  useCallback,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { RoomEditorContext, RoomEditorSection, ViewTypes } from './RoomEditorContext';
import { allowSave } from './saveInput';
import { useEditBar } from './useEditBar';
import { useSaveRoom } from './useSaveRoom';
import { hasKeptEdits, useWorkingCopy } from './useWorkingCopy';

/** The path segment of the list pane's tab that shows each edit view. */
const tabOfView = { view: null, editSettings: 'details', editMembers: 'members' };

/** Edits the room of the route in place. Needs a `RoomHelperContextProvider` above it. */
export function RoomEditorContextProvider({ children }: { children: ReactNode }) {
  const roomId = parseOptionalId(useRouteParams().roomId) ?? 0;
  const helpers = useRoomHelperContext();
  const isAdminOptionsVisible = useIsAdminOptionsVisible();
  const isRoomOwner = useIsRoomAdmin({ roomId });
  const [currentView, setCurrentView] = useViewOfRoom(roomId);
  const isEditing = currentView !== ViewTypes.view;
  const copy = useWorkingCopy(roomId, currentView);
  const { state, dispatch } = copy;
  const { saveSettings, saveMembers, stepId } = useSaveRoom(roomId);
  const [scrollToSection, setScrollToSection] = useState<RoomEditorSection | null>(null);
  // No timer ends the request: the settings view may take any time to load and see it.
  if (scrollToSection && !isEditing) setScrollToSection(null);
  const [pendingInputs] = useState(() => new PendingInputs());
  // The actions read this when they run, so they can stay memoized and still save the current
  // copy, not the one from the render that made them.
  const latest = useLatest({ copy, saveSettings, saveMembers });

  const setFormsInUse = helpers?.setFormsInUse;
  useEffect(() => {
    setFormsInUse?.(state.folders.map(({ form }) => form));
  }, [state.folders, setFormsInUse]);

  // Cancelling, a successful settings save and leaving the tab all end here. Whatever the working
  // copy still holds is replaced by the stored room.
  const endEdit = useCallback(() => {
    setCurrentView(ViewTypes.view);
    dispatch({ type: 'resetState', newState: latest.current.copy.stored });
  }, [setCurrentView, dispatch, latest]);
  const actions = useMemo(() => {
    const close = () => {
      // Otherwise they would report on unmount, after the reset.
      flushSync(() => pendingInputs.flush());
      endEdit();
    };
    return {
      onCancelEdit: close,
      // A tap on a button doesn't blur the field on every phone, so its text may still be pending.
      async onSaveSettings() {
        if (!pendingInputs.finish()) return;
        // Read after finish, not before, or text that finish has just brought in would be missing
        // from what is saved.
        const { copy, saveSettings } = latest.current;
        if (allowSave(copy.state) && (await saveSettings(copy))) close();
      },
      async onSaveMembers() {
        if (!pendingInputs.finish()) return;
        const { copy, saveMembers } = latest.current;
        // Unlike the settings save, this closes the view without resetting the working copy.
        if (await saveMembers(copy.state)) setCurrentView(ViewTypes.view);
      },
      onScrollToSection(section: RoomEditorSection) {
        if (section === RoomEditorSection.owners) return setCurrentView(ViewTypes.editMembers);
        // View and section change in one batch. A section set while the view is still `view` would
        // be cleared by the check during render.
        setCurrentView(ViewTypes.editSettings);
        setScrollToSection(section);
      },
    };
  }, [pendingInputs, setCurrentView, endEdit, latest]);

  // Room 12 gives /rooms/12/details for the settings and /rooms/12/members for the members.
  const editPath = `/rooms/${roomId}/${tabOfView[currentView] ?? ''}`;
  useTabOfView(currentView, editPath, endEdit);

  const { pathname } = useHistory().location;
  /** A reload, or the end of the session, may have interrupted an edit on this tab. */
  const resumeEdit = useEffectEvent((id: number) => {
    const views = [ViewTypes.editSettings, ViewTypes.editMembers] as const;
    // Both must match: on /rooms/12/members, kept edits of the members reopen that view, but kept
    // edits of the settings don't.
    const view = views.find((one) => pathname.endsWith(tabOfView[one]) && hasKeptEdits(id, one));
    if (view && !isEditing) setCurrentView(view);
  });
  const isEditable = copy.isLoaded && isRoomOwner;
  // The path is read in the effect event and so is no dependency. Merely going to another tab
  // later doesn't resume an edit.
  useEffect(() => {
    if (isEditable) resumeEdit(roomId);
  }, [roomId, isEditable]);

  // Compared by value, so a change that is typed and then undone leaves nothing unsaved.
  const hasEdits = isEditing && !isEqual(state, copy.stored);
  useUnsavedWork(hasEdits, { within: editPath, keep: copy.keep });

  useEditBar({
    isEditing,
    allowSave: allowSave(state),
    onCancel: actions.onCancelEdit,
    onSave: currentView === ViewTypes.editSettings ? actions.onSaveSettings : actions.onSaveMembers,
  });

  const value = useMemo(
    () =>
      helpers && {
        ...helpers,
        ...actions,
        roomId,
        currentView,
        setCurrentView,
        state,
        dispatch,
        saveLoading: stepId !== null,
        scrollToSection,
        isAdminOptionsVisible,
        isRoomOwner,
      },
    [
      helpers,
      actions,
      roomId,
      currentView,
      setCurrentView,
      state,
      dispatch,
      stepId,
      scrollToSection,
      isAdminOptionsVisible,
      isRoomOwner,
    ],
  );
  return (
    <RoomEditorContext value={value}>
      {stepId && <StepToast id={stepId} />}
      <PendingInputsContext value={pendingInputs}>{children}</PendingInputsContext>
    </RoomEditorContext>
  );
}

/** The editor's view. It ends with a change of room. */
function useViewOfRoom(roomId: number) {
  const [view, setView] = useState<ViewTypes>(ViewTypes.view);
  const [viewedId, setViewedId] = useState(roomId);
  // Set during render, not in an effect, so React renders again before the new room could appear
  // in edit mode.
  if (viewedId !== roomId) {
    setViewedId(roomId);
    setView(ViewTypes.view);
  }
  // In the pass that notices the change, `view` still belongs to the previous room. Going from
  // room 3 to 5 while editing, viewedId is still 3, so this yields the plain view.
  return [viewedId === roomId ? view : ViewTypes.view, setView] as const;
}

/** Opens the tab that shows the editor. Leaving it, say with the browser's Back, ends the edit. */
function useTabOfView(currentView: ViewTypes, path: string, onLeave: () => void) {
  const { pathname } = useHistory().location;
  const openedView = useRef<ViewTypes>(ViewTypes.view);
  useEffect(() => {
    const tab = tabOfView[currentView];
    // `openedView` tells arriving from leaving. Opening the settings on /rooms/12/members finds it
    // at `view`, so the details tab is pushed; once that path is there, it becomes `editSettings`.
    // Back then changes the path but not the view, and onLeave runs.
    if (!tab || pathname.includes(tab)) openedView.current = currentView;
    else if (openedView.current === currentView) onLeave();
    else void history.push(path);
  }, [currentView, pathname, path, onLeave]);
}

/**
 * A component of its own, since the hook needs a phrase id and there is none between saves.
 */
const StepToast = ({ id }: { id: PhraseId }) => <SavingToast message={useTranslate({ id })} />;
