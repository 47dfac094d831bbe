import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostFormFields } from 'app/_components/Post/PostFormFields/PostFormFields';
import { Translate } from 'app/_translate';
import { styled, T5 } from 'lib/styling';
import { ErrorBoundary } from 'lib/ui';
import { FolderAutoComplete } from './Destination/FolderAutoComplete';
import { RoomAutoComplete } from './Destination/RoomAutoComplete';
import { PublishButton } from './Publish/PublishButton';
import { TabBody } from './TabBody';

/** A post for a room: its destination first, then the fields of the folder's form. */
export function RegularPost() {
  const { state, preFilledPost } = usePostContextState();
  const { roomId, folderId, formId } = state;
  const filterEventRooms = preFilledPost?.filterEventRooms ?? false;

  return (
    <ErrorBoundary>
      <TabBody>
        {filterEventRooms && !roomId && (
          <Prompt as="h3">
            <Translate id="create_event_post_message" />
          </Prompt>
        )}
        <RoomAutoComplete filterEventRooms={filterEventRooms} />
        {roomId && (
          <FolderAutoComplete
            label={<Translate id="folder" />}
            filterEventRooms={filterEventRooms}
          />
        )}
        {roomId && folderId && formId && (
          <PostFormFields formId={formId} roomId={roomId}>
            <PublishButton />
          </PostFormFields>
        )}
      </TabBody>
    </ErrorBoundary>
  );
}

const Prompt = styled(T5)`
  margin: 0;
  text-align: center;
`;
