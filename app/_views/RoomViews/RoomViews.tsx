import { RoomHelperContextProvider } from 'app/_components/Room/RoomHelperContext';
import { RoomPostList } from 'app/_views/ListViews/RoomPostList';
import { RoomPostListContextProvider } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContextProvider';
import { RoomEditorContextProvider } from 'app/_views/RoomEditor/RoomEditorContextProvider';
import { SplitPane } from 'app/navigation/SplitPane/SplitPane';
import { MobileRoomPageNavigator } from './MobileRoomPageNavigator';
import { RoomPostsDetailsComponent } from './RoomPostsDetailsComponent';

/** The screen of every room URL. It stays mounted between them, and so do its providers. */
export default function RoomViews() {
  return (
    <>
      <RoomHelperContextProvider>
        <RoomPostListContextProvider>
          <RoomEditorContextProvider>
            <SplitPane
              listComponent={<RoomPostList />}
              detailsComponent={<RoomPostsDetailsComponent />}
            />
          </RoomEditorContextProvider>
        </RoomPostListContextProvider>
      </RoomHelperContextProvider>
      {/* Last, so that going back from a post to a page ends on that page and not on the list. */}
      <MobileRoomPageNavigator />
    </>
  );
}
