import {
  RoomHelperContextProvider,
  useRoomHelperContext,
} from 'app/_components/Room/RoomHelperContext';
import { DEFAULT_STATE } from 'app/_components/Room/roomState';
import { useIsAdminOptionsVisible } from 'app/_components/Room/Settings/useIsAdminOptionsVisible';
import { translateRoomInfoForState } from 'app/_components/Room/translateRoomInfoForState';
import { withoutFiles } from 'app/_components/Room/withoutFiles';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import { useKeptWork } from 'app/_helpers/unsavedWork/keptWork';
import { PendingInputs, PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useFormChoices } from 'app/vantor/hooks/forms/query/useFormChoices';
import type { Room } from 'app/vantor/hooks/rooms/query/Room';
import { getSearchUserEntity } from 'app/vantor/hooks/search/searchEntities';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useAppSettings } from 'lib/ui';
import { type ComponentType, type ReactNode, useEffect, useReducer, useRef, useState } from 'react';
import { RoomCreatorContext } from './RoomCreatorContext';
import { type RoomCreatorState, reducer } from './reducer';
import { useSaveNewRoom } from './useSaveNewRoom';

export interface RoomCreatorOptions {
  /** The id of the menu category that will list the room. */
  fromCategory?: string;
  /** A copy keeps its folders and options, whichever template is picked. */
  isCopy?: boolean;
  /** The room to copy. */
  roomData?: Partial<Room>;
  /** Closes the creator's own dialog, which need not be the top one by the end of a save. */
  closeModal: () => void;
}

/** Holds a room until it is created. Needs a `RoomHelperContextProvider` above it. */
function RoomCreatorContextProvider({
  fromCategory = '',
  isCopy = false,
  roomData,
  closeModal,
  children,
}: RoomCreatorOptions & { children: ReactNode }) {
  const { translate } = useTranslation();
  const helpers = useRoomHelperContext();
  // Ahead of the step that picks one for each folder, which reads them again.
  useFormChoices({ fetchPolicy: 'cache-first' });
  const { app_icon_url: icon = '' } = useAppSettings();
  const { data: user } = useUser();
  const isAdminOptionsVisible = useIsAdminOptionsVisible();
  const keptAs = roomData ? `copy of room ${roomData.id}` : 'new room';
  const kept = useKeptWork<{ state: RoomCreatorState }>(keptAs, { state: DEFAULT_STATE });
  const [fresh] = useState<RoomCreatorState>(() =>
    roomData
      ? translateRoomInfoForState({ room: roomData, isCopy: true, translate })
      : { ...DEFAULT_STATE, icon, selectedTemplate: {} },
  );
  const [resumed] = useState(() => kept && { ...fresh, ...kept.state });
  const [state, dispatch] = useReducer(reducer, resumed ?? fresh);
  const { save, saveLoading } = useSaveNewRoom({ fromCategory, onCreated: closeModal });
  const [pendingInputs] = useState(() => new PendingInputs());
  const latest = useLatest({ state, user });
  const { selectedTemplate } = state;
  const isWritten =
    state.name.trim() !== fresh.name.trim() ||
    state.description !== fresh.description ||
    // A new room has a name by the time that its folders are edited.
    (isCopy && !isEqual(state.folders, fresh.folders)) ||
    state.members.length > 0;
  useUnsavedWork(isWritten, {
    keep: { name: keptAs, read: () => ({ state: withoutFiles(state, fresh) }) },
  });
  const { onAssignFolderIds, setFormsInUse, defaultPostList, defaultDashboard, defaultMobileView } =
    helpers ?? {};

  const appliedTemplate = useRef(resumed?.selectedTemplate?.name);
  useEffect(() => {
    const { name, folders, options } = selectedTemplate ?? {};
    if (isCopy || !folders || !options || !onAssignFolderIds) return;
    // Picking it again keeps what was edited since.
    if (appliedTemplate.current === name) return;
    appliedTemplate.current = name;
    dispatch({
      type: 'resetTemplateOptions',
      folders: onAssignFolderIds(folders),
      options: { ...options, sortAlpha: options.roomSort },
    });
  }, [selectedTemplate, isCopy, onAssignFolderIds]);

  useEffect(() => {
    if (!defaultPostList || !defaultDashboard || !defaultMobileView) return;
    // The views were chosen for these folders already.
    if (resumed && latest.current.state.folders === resumed.folders) return;
    dispatch({ type: 'setDefaultPostListOption', value: defaultPostList });
    dispatch({ type: 'setDefaultDashboardOption', value: defaultDashboard });
    dispatch({ type: 'setDefaultMobileViewOption', value: defaultMobileView });
  }, [defaultPostList, defaultDashboard, defaultMobileView, resumed, latest]);

  // Only once: a later update of the member's record must not replace the picked owners.
  const hasUser = Boolean(user?.id);
  useEffect(() => {
    const { user } = latest.current;
    if (resumed || !hasUser || !user?.id) return;
    dispatch({ type: 'setOwners', owners: [getSearchUserEntity({ ...user, id: user.id })] });
  }, [hasUser, resumed, latest]);

  useEffect(() => {
    setFormsInUse?.(state.folders.map(({ form }) => form));
  }, [state.folders, setFormsInUse]);

  const onSave = async () => {
    if (pendingInputs.finish()) await save(latest.current.state);
  };
  const value = helpers && {
    ...helpers,
    state,
    dispatch,
    selectedTemplate: selectedTemplate ?? {},
    isAdminOptionsVisible,
    onSave,
    saveLoading,
  };
  return (
    <RoomCreatorContext value={value}>
      <PendingInputsContext value={pendingInputs}>{children}</PendingInputsContext>
    </RoomCreatorContext>
  );
}

/** Gives each instance of the component a creator state of its own. */
export const withRoomCreatorContext =
  <Props extends object>(Component: ComponentType<Props>) =>
  (props: Props & RoomCreatorOptions) => (
    <RoomHelperContextProvider>
      <RoomCreatorContextProvider {...props}>
        <Component {...props} />
      </RoomCreatorContextProvider>
    </RoomHelperContextProvider>
  );
