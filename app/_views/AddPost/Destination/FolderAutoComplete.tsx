import { AutoComplete } from 'app/_components/FormElements/AutoComplete/AutoComplete';
import { LoadFailure } from 'app/_components/LoadFailure';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostStateAction } from 'app/_components/Post/PostContext/reducer';
import {
  defaultPostNotificationInfoState,
  PostVisibility,
} from 'app/_components/Post/PostContext/types';
import { Translate } from 'app/_translate';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { chosenId, type Folder, getSearchFolderEntity, offeredFolders } from './destinationRules';
import { useUploadsQuestion } from './useUploadsQuestion';

interface FolderAutoCompleteProps {
  label: ReactNode;
  filterEventRooms?: boolean;
}

/** Picks the post's folder, and with it the form. An only folder is chosen without a picker. */
export function FolderAutoComplete({ label, filterEventRooms }: FolderAutoCompleteProps) {
  const { state, saved, dispatch, choosePlace, setPostNotificationInfo } = usePostContextState();
  const {
    data: room,
    loading,
    error,
    refetch,
  } = useRoom({ roomId: state.roomId ?? saved?.room?.id });

  const isStored = Boolean(state.postId);
  const storedFormId = saved?.form?.id;
  const offered = useMemo(
    () =>
      offeredFolders(room.folders ?? [], {
        eventsOnly: filterEventRooms,
        stored: isStored ? { formId: storedFormId } : undefined,
      }),
    [room.folders, filterEventRooms, isStored, storedFormId],
  );
  const withId = (folderId?: number | null) => offered.find(({ id }) => id === folderId);
  const current =
    offered.length === 1 ? offered[0] : (withId(state.folderId) ?? withId(saved?.folder?.id));

  const choose = useCallback(
    (folder?: Folder) =>
      dispatch({
        type: PostStateAction.setFolderAndFormIds,
        folderId: folder?.id ?? null,
        formId: folder?.form?.id ?? null,
      }),
    [dispatch],
  );
  const isApplied = current?.id === state.folderId && current?.form?.id === state.formId;
  useEffect(() => {
    if (current && !isApplied) choose(current);
  }, [current, isApplied, choose]);

  useEffect(() => {
    const { name: roomName = '', totalMembers, typeSpecificProps } = room;
    const info = typeSpecificProps?.postCreationInfo;
    setPostNotificationInfo({
      ...defaultPostNotificationInfoState,
      ...(info && {
        ...info,
        roomName,
        totalMembers: totalMembers ?? 0,
        visibility: info.visibility === 'public' ? PostVisibility.public : PostVisibility.private,
      }),
    });
  }, [room, setPostNotificationInfo]);

  const options = useMemo(() => offered.map(getSearchFolderEntity), [offered]);
  const value = useMemo(() => (current ? [getSearchFolderEntity(current)] : []), [current]);
  const askAboutUploads = useUploadsQuestion();
  const askFirst = (apply: () => void, entries: SearchEntity[]) => {
    const keepsForm = isStored || withId(chosenId(entries))?.form?.id === current?.form?.id;
    if (keepsForm) apply();
    else askAboutUploads(apply);
  };
  const [pickedId, setPickedId] = useState<number>();
  const change = (entries: SearchEntity[]) => {
    const folder = withId(chosenId(entries));
    if (folder) setPickedId(folder.id);
    // A stored post stays in its folder until another is chosen.
    if (folder || !isStored) choose(folder);
  };

  // Saving the draft narrows the choice. A picker that was used stays, or the form would jump.
  if (offered.length === 1 && current?.id !== pickedId) return null;
  if (loading) return <Spinner isRelative size={25} text={<Translate id="loading_folder" />} />;
  if (error && !room.id) return <LoadFailure error={error} onRetry={refetch} />;
  return (
    <AutoComplete
      label={
        <>
          {label}
          {isStored && (
            <Warning>
              {' '}
              (<Translate id="folder_edit_warning_message" />)
            </Warning>
          )}
        </>
      }
      options={options}
      value={value}
      beforeChange={askFirst}
      onStateChange={change}
      onOpen={choosePlace}
    />
  );
}

const Warning = styled.small`
  font-weight: normal;
  white-space: pre-wrap;
`;
