import { RoomOwnership } from 'app/_components/Group/groupMaps';
import { SimpleGroupItem } from 'app/_components/Group/SimpleGroupItem';
import { InfiniteScroll } from 'app/_components/InfiniteScroll/InfiniteScroll';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { Translate } from 'app/_translate';
import { useGroupsByRoomId } from 'app/vantor/hooks/groups/query/useGroupsByRoomId';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useUserListSubscription } from 'app/vantor/hooks/user/subscriptions/useUserListSubscription';
import { styled } from 'lib/styling';
import { useRefetchOnSignals } from '../useRefetchOnSignals';
import { InfoSection } from './InfoSection';

/** The groups that are linked to the room, if there are any. */
export function Groups({ roomId }: { roomId: string }) {
  const { data, loading, ...pager } = useGroupsByRoomId({ roomId });
  const { userListHasChanged } = useUserListSubscription({ roomId });
  useRefetchOnSignals({ signals: [userListHasChanged], loading, refetch: pager.refetch });
  const { refreshRows, fetchMore, loadingFetchMore, hasMore } = pager;
  if (!data?.length) return loading && <div data-loading />;
  return (
    <ShowHideWrapper id={`room-groups-list-${roomId}`}>
      <InfoSection titleId="groups">
        <Scroller tabIndex={0}>
          <InfiniteScroll
            {...{ data, refreshRows, fetchMore, loadingFetchMore, hasMore }}
            loaderText={<Translate id="loading_groups" />}
            noResultsText={<Translate id="no_groups_found" />}
            loadingMoreText={<Translate id="loading_more_groups" />}
            listItemComponent={(group) => (
              <SimpleGroupItem
                group={group}
                roomOwnership={
                  group.ownerRooms.includes(parseId(roomId))
                    ? RoomOwnership.owner
                    : RoomOwnership.member
                }
              />
            )}
          />
        </Scroller>
      </InfoSection>
    </ShowHideWrapper>
  );
}

/** Holds no controls, so it takes the focus itself to be scrolled by keyboard. */
const Scroller = styled.div`
  max-height: 20rem;
  overflow-y: auto;
`;
