import { FailureBoundary } from 'app/_components/FailureBoundary';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { type PhraseId, Translate } from 'app/_translate';
import { PostList } from 'app/_views/ListViews/ListTypes/PostList/PostList';
import { SharedRoomList } from 'app/_views/ListViews/ListTypes/SharedRoomList';
import { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { RoomListType } from 'app/vantor/hooks/rooms/query/useRoomList';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import type { ReactNode } from 'react';

const tab = (id: string, labelId: PhraseId, list: ReactNode) => ({
  id,
  label: <Translate id={labelId} />,
  component: (
    <List>
      <FailureBoundary>{list}</FailureBoundary>
    </List>
  ),
});

/** A member's rooms, attended events, completed courses and chats. */
export function MembershipTabs({ userId }: { userId: number }) {
  const rooms = (type?: RoomListType) => <SharedRoomList userId={userId} type={type} />;
  const events = <PostList type={PostListType.attendedEvents} id={userId} />;
  const tabs = [
    tab('room-membership', 'profile_loop_membership', rooms()),
    tab('attended-events', 'events_attended', events),
    tab('completed-courses', 'training_badges', rooms(RoomListType.completedCourses)),
    tab('chat-membership', 'chat_membership', rooms(RoomListType.sharedChats)),
  ];
  return (
    <ShowHideWrapper id="profile-details-tabs">
      <Frame>
        <ScrollAdjustableTabHeader tertiary tabs={tabs} />
      </Frame>
    </ShowHideWrapper>
  );
}

/** The lists page by their own scroll position, so they need a height. */
const Frame = styled.div`
  height: min(28rem, 60vh);
  border: 2px solid ${neutral(200)};
  border-radius: 0.375rem;
  overflow: clip;
  background: ${neutral(50)};
  [role='tab'] {
    height: 3rem;
    padding: 0 0.25rem;
  }
`;

const List = styled.div`
  padding: 0.5rem 0.25rem 0;
`;
