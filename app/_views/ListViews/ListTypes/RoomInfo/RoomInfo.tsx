import { revealInOrder } from 'app/_components/revealInOrder';
import { lazy } from 'app/_helpers/lazy';
import { Translate } from 'app/_translate';
import { useRoomIdFromParams } from 'app/_views/ListViews/RoomPostListContext/useRoomIdFromParams';
import { useRoomEditorContext, ViewTypes } from 'app/_views/RoomEditor/RoomEditorContext';
import { SalesBoostRoomView } from 'app/plugins/SalesBoost/SalesBoostRoomView';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { useNewsletterEnabled } from 'app/vantor/hooks/settings/useNewsletterEnabled';
import { Spinner } from 'lib/components/Loaders';
import { styled } from 'lib/styling';
import { Suspense, useEffect } from 'react';
import { Admins } from './Admins';
import { Folders } from './Folders';
import { Groups } from './Groups';
import { Newsletters } from './Newsletters';
import { Options } from './Options/Options';
import { Pages } from './Pages';
import { RoomInfoContextProvider, useRoomInfoContext } from './RoomInfoContext';
import { Settings } from './Settings';

const EditSettingsView = lazy(() => import('app/_views/RoomEditor/EditSettingsView'));

/** The settings tab of the room in the URL: what there is to know about it and to do with it. */
export function RoomInfo() {
  return (
    <RoomInfoContextProvider roomId={useRoomIdFromParams()}>
      <Panel />
    </RoomInfoContextProvider>
  );
}

function Panel() {
  const { roomId, loading } = useRoomInfoContext();
  const currentView = useRoomEditorContext()?.currentView ?? ViewTypes.view;
  const isRoomAdmin = useIsRoomAdmin({ roomId });
  const hasNewsletters = useNewsletterEnabled();
  // Lets the editor open without a spinner.
  useEffect(() => {
    if (isRoomAdmin) void EditSettingsView.preload();
  }, [isRoomAdmin]);

  const spinner = <Spinner size={40} isRelative text={<Translate id="loading_settings" />} />;
  if (loading) return spinner;
  if (currentView !== ViewTypes.view) {
    return (
      <Suspense fallback={spinner}>
        <EditSettingsView />
      </Suspense>
    );
  }
  return (
    <Column>
      <SalesBoostRoomView roomId={roomId} />
      {isRoomAdmin && hasNewsletters && <Newsletters />}
      <Pages />
      <Folders />
      <Admins />
      {isRoomAdmin && <Groups roomId={roomId} />}
      <Options />
      <Settings />
    </Column>
  );
}

/** The bottom padding keeps the last section clear of the floating buttons. */
const Column = styled.div`
  padding: 0.5rem 0.5rem 4.5rem;
  ${revealInOrder}
`;
