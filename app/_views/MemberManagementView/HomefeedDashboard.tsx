import { SwitchControl } from 'app/_components/FormElements/Checkbox';
import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { LoadFailure } from 'app/_components/LoadFailure';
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
import { memo, useState } from 'react';

type Room = ReturnType<typeof useAllRooms>['data'][number];

/** Sets for the whole organisation which rooms show in home feeds. */
export default function HomefeedDashboard() {
  const { data: rooms, loading, error, refetch } = useAllRooms(RoomVisibility.publicPrivate);
  const { translate } = useTranslation();
  const [search, setSearch] = useState('');
  if (loading && !rooms.length) return <Spinner isRelative size={40} />;

  const shown = rooms.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()));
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
        <Table>
          <thead>
            <tr>
              <th scope="col">{translate('rooms')}</th>
              <th scope="col">{translate('hide')}</th>
              <th scope="col">{translate('lock')}</th>
            </tr>
          </thead>
          <tbody>
            {shown.map((room) => (
              <RoomHomefeedSettingsRow key={room.id} room={room} />
            ))}
          </tbody>
        </Table>
        {!error && shown.length === 0 && <NoItemsInList labelId="no_rooms_found" />}
      </Content>
    </Card>
  );
}

const RoomHomefeedSettingsRow = memo(function RoomHomefeedSettingsRow({ room }: { room: Room }) {
  const { id: roomId, name, iconUrl, svgIcon } = room;
  const { translate } = useTranslation();
  const hide = useSetGlobalHideRoomPostsFromHomefeed({ roomId });
  const show = useSetGlobalShowRoomPostsInHomefeed({ roomId });
  const lock = useSetHomefeedRemovalLocked({ roomId });
  const unlock = useSetHomefeedRemovalUnlocked({ roomId });
  const isHidden = Boolean(room.defaultHidePostsFromHomefeed);
  const isLocked = Boolean(room.homefeedRemovalLocked);
  return (
    <tr>
      <th scope="row">
        <Name>
          <IconSquare>
            {(iconUrl || svgIcon) && (
              <IconImageSvgPreview src={iconUrl} svgIcon={svgIcon} size={80} border="square" />
            )}
          </IconSquare>
          {name}
        </Name>
      </th>
      <td>
        <SwitchControl
          relative
          aria-label={`${translate('hide')}: ${name}`}
          checked={isHidden}
          loading={hide.loading || show.loading}
          onChange={
            isHidden
              ? show.setGlobalShowRoomPostsInHomefeed
              : hide.setGlobalHideRoomPostsFromHomefeed
          }
        />
      </td>
      <td>
        <SwitchControl
          relative
          aria-label={`${translate('lock')}: ${name}`}
          checked={isLocked}
          loading={lock.loading || unlock.loading}
          onChange={isLocked ? unlock.setHomefeedRemovalUnlocked : lock.setHomefeedRemovalLocked}
        />
      </td>
    </tr>
  );
});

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

const Table = styled.table`
  width: 100%;
  border-collapse: collapse;
  table-layout: fixed;
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 0.875rem;

  th {
    padding: 0.25rem;
    text-align: left;
  }
  td,
  thead th:not(:first-of-type) {
    padding: 0.25rem 0;
    width: 5rem;
    text-align: center;
  }
  td > * {
    margin: auto;
  }
  tbody tr {
    border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
  }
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
