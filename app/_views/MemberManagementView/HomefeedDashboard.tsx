import { SwitchControl } from 'app/_components/FormElements/Checkbox';
import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { LoadFailure } from 'app/_components/LoadFailure';
import { LongList } from 'app/_components/LongList/LongList';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { Header } from 'app/_components/SharedDashboardComponents/Header';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { TabCard } from 'app/_views/tabLayout';
import { useSetGlobalHideRoomPostsFromHomefeed } from 'app/vantor/hooks/rooms/mutations/useSetGlobalHideRoomPostsFromHomefeed';
import { useSetGlobalShowRoomPostsInHomefeed } from 'app/vantor/hooks/rooms/mutations/useSetGlobalShowRoomPostsInHomefeed';
import { useSetHomefeedRemovalLocked } from 'app/vantor/hooks/rooms/mutations/useSetHomefeedRemovalLocked';
import { useSetHomefeedRemovalUnlocked } from 'app/vantor/hooks/rooms/mutations/useSetHomefeedRemovalUnlocked';
import { useAllRooms } from 'app/vantor/hooks/rooms/query/useAllRooms';
import { RoomVisibility } from 'app/vantor/hooks/rooms/query/useRooms';
import { Spinner } from 'lib/components/Spinner';
import { styled, T6 } from 'lib/styling';
import { useMemo, useState } from 'react';

type Room = ReturnType<typeof useAllRooms>['data'][number];

const renderRow = (room: Room) => <RoomHomefeedSettingsRow room={room} />;

/** Sets for the whole organisation which rooms show in home feeds. */
export default function HomefeedDashboard() {
  const { data: rooms, loading, error, refetch } = useAllRooms(RoomVisibility.publicPrivate);
  const { translate } = useTranslation();
  const [search, setSearch] = useState('');
  const shown = useMemo(
    () => rooms.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase())),
    [rooms, search],
  );
  if (loading && !rooms.length) return <Spinner isRelative size={40} />;

  return (
    <Card>
      <Header
        fullScreen
        headingTag="h2"
        type={DashboardPageType.homefeed}
        label={<Translate id="global_homefeed_settings" />}
      />
      <Content>
        {error && !rooms.length && <LoadFailure error={error} onRetry={refetch} />}
        <ClearableInput
          searchLabel={translate('find_rooms_in_list')}
          value={search}
          onInputChange={setSearch}
        />
        <Blurb>
          <Translate id="homefeed_dashboard_blurb" />
        </Blurb>
        <Row>
          <span>{translate('rooms')}</span>
          <span>{translate('hide')}</span>
          <span>{translate('lock')}</span>
        </Row>
        <LongList items={shown} renderItem={renderRow} refreshRows={undefined} />
        {!error && shown.length === 0 && <NoItemsInList labelId="no_rooms_found" />}
      </Content>
    </Card>
  );
}

function RoomHomefeedSettingsRow({ room }: { room: Room }) {
  const { id: roomId, name, iconUrl, svgIcon } = room;
  const { translate } = useTranslation();
  const hide = useSetGlobalHideRoomPostsFromHomefeed({ roomId });
  const show = useSetGlobalShowRoomPostsInHomefeed({ roomId });
  const lock = useSetHomefeedRemovalLocked({ roomId });
  const unlock = useSetHomefeedRemovalUnlocked({ roomId });
  const isHidden = Boolean(room.defaultHidePostsFromHomefeed);
  const isLocked = Boolean(room.homefeedRemovalLocked);
  return (
    <RoomRow>
      <Name>
        <IconSquare>
          {(iconUrl || svgIcon) && (
            <IconImageSvgPreview src={iconUrl} svgIcon={svgIcon} size={80} border="square" />
          )}
        </IconSquare>
        {name}
      </Name>
      <SwitchControl
        relative
        aria-label={`${translate('hide')}: ${name}`}
        checked={isHidden}
        loading={hide.loading || show.loading}
        onChange={
          isHidden ? show.setGlobalShowRoomPostsInHomefeed : hide.setGlobalHideRoomPostsFromHomefeed
        }
      />
      <SwitchControl
        relative
        aria-label={`${translate('lock')}: ${name}`}
        checked={isLocked}
        loading={lock.loading || unlock.loading}
        onChange={isLocked ? unlock.setHomefeedRemovalUnlocked : lock.setHomefeedRemovalLocked}
      />
    </RoomRow>
  );
}

const Card = styled(TabCard)`
  max-width: 25rem;
`;

const Content = styled.div`
  padding: 0.5rem;
`;

const Blurb = styled(T6.withComponent('p'))`
  margin: 0.75rem 0.25rem;
  font-style: italic;
`;

const Row = styled.div`
  display: grid;
  grid-template-columns: 1fr 5rem 5rem;
  align-items: center;
  justify-items: center;
  padding: 0.25rem 0;
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 0.875rem;
  font-weight: bold;

  > :first-child {
    justify-self: stretch;
    padding: 0 0.25rem;
  }
`;

const RoomRow = styled(Row)`
  border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;

const Name = styled.span`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  min-width: 0;
  overflow-wrap: anywhere;
`;

const IconSquare = styled.span`
  flex: none;
  width: 2.5rem;
  height: 2.5rem;
`;
