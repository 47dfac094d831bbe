import { faAngleLeft } from '@fortawesome/free-solid-svg-icons';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { Select } from 'app/_components/FormElements/Select';
import { useHistory } from 'app/_helpers/history';
import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { Translate, useTranslate } from 'app/_translate';
import { serverPhraseId } from 'app/_translate/PhraseId';
import { Redirect } from 'app/navigation/routing/Redirect';
import { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { useAllPostsReadRoomSubscriptions } from 'app/vantor/hooks/posts/subscriptions/useAllPostsReadRoomSubscriptions';
import { usePostPublishedInRoomSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedInRoomSubscription';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { FilterPlace } from '../FilterComponents/FilterInput';
import { MarkAllReadType } from '../FilterComponents/MarkAllReadType';
import { UnreadControls } from '../FilterComponents/UnreadControls';
import { useRoomPostListContext } from '../RoomPostListContext/RoomPostListContext';
import { firstFolderOption, matchFolderOption } from '../RoomPostListContext/roomUrl';
import { ListContent } from './ListContent';
import { PostList } from './PostList/PostList';

/** A room's posts with their filters, or its archived posts. */
export function RoomList({ roomId }: { roomId: string }) {
  const room = useRoomPostListContext();
  const { searchValue, showUnread, folderOptions, typeOverride, extraParams } = room;
  const { location, push } = useHistory();
  const { roomHasNewPost } = usePostPublishedInRoomSubscription({ roomId });
  const { allPostsReadRoomRefetch } = useAllPostsReadRoomSubscriptions({ roomId });

  const isArchived = location.pathname.includes('/archived');
  const matched = matchFolderOption(folderOptions, room.folderValue);
  // Without the query the room's default applies. If that is no option either, the first one does.
  if (!isArchived && !matched && location.search) return <Redirect to={location.pathname} />;
  // The archive lists all of the room's folders.
  const folderValue = isArchived ? undefined : (matched ?? firstFolderOption(folderOptions));
  const ownType = isArchived ? PostListType.archived : PostListType.rooms;
  return (
    <ErrorBoundary>
      <ListContent>
        {showUnread ? <FilterPlace /> : <TextFilter />}
        {isArchived ? (
          <>
            <BackButton
              tertiary
              withBorder
              padded
              leftIcon={faAngleLeft}
              text={<Translate id="show_all_posts" />}
              onClick={() => push(`/rooms/${roomId}`)}
            />
            <Heading>
              <Translate id="archived_posts" />
            </Heading>
          </>
        ) : (
          <FolderSelect value={folderValue ?? ''} />
        )}
        {room.showUnreadToggle && !isArchived && (
          <UnreadControls
            postListType={PostListType.rooms}
            markAllReadType={MarkAllReadType.room}
            roomId={roomId}
            showUnread={showUnread}
            onUnreadChange={room.onShowUnreadChange}
          />
        )}
        <PostList
          type={typeOverride ? PostListType.typeOverride : ownType}
          id={roomId}
          // An empty string would be cached as a different list than no filter.
          searchValue={searchValue || undefined}
          {...{ showUnread, folderValue, extraParams }}
          padded
          emptyId={room.isMember ? undefined : 'posts_for_members'}
          shouldRefetch={roomHasNewPost + allPostsReadRoomRefetch}
        />
      </ListContent>
    </ErrorBoundary>
  );
}

function TextFilter() {
  const { searchValue, onSearchValueChange } = useRoomPostListContext();
  const isMounted = useIsMounted();
  return (
    <DebouncedClearableInput
      searchLabel={useTranslate({ id: 'filter' })}
      value={searchValue}
      // The debounced call outlives the input, and would then change another screen's URL.
      onChange={(text, isLate) => isMounted() && onSearchValueChange(text, isLate)}
    />
  );
}

function FolderSelect({ value }: { value: string }) {
  const { folderOptions, onFolderValueChange } = useRoomPostListContext();
  const options = folderOptions.map(({ label, translate, extraProps, ...option }) => ({
    ...option,
    value: String(option.value),
    label: translate ? <Translate id={serverPhraseId(label)} extraProps={extraProps} /> : label,
  }));
  return (
    <Select
      padded
      inputProps={{ 'aria-label': useTranslate({ id: 'folder' }) }}
      options={options}
      value={value}
      onChange={({ target }) => onFolderValueChange(String(target.value))}
    />
  );
}

const BackButton = styled(Button)`
  justify-content: flex-start;
  padding-left: 0;
`;

const Heading = styled(T6.withComponent('h2'))`
  margin: 0;
  color: ${({ theme }) => theme.color.neutral[500]};
  font-weight: bold;
`;
