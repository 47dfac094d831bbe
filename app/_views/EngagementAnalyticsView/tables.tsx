import { faFile, faWrench } from '@fortawesome/free-solid-svg-icons';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { useHistory } from 'app/_helpers/history';
import { type PhraseId, Translate } from 'app/_translate';
import type { AppAnalytics } from 'app/vantor/hooks/analytics/query/useAppAnalytics';
import { Icon } from 'lib/components/Icon';
import { decodeHTML } from 'lib/decodeHTML';
import { styled, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import type { ReactNode } from 'react';
import { useAppAnalyticsContext } from './AppAnalyticsContext';
import { HeadedSection } from './HeadedSection';

type Entry<List extends 'activeRooms' | 'activePosts' | 'activePlugins'> = NonNullable<
  AppAnalytics[List]
>[number];

interface TableProps {
  titleId: PhraseId;
  columnIds: PhraseId[];
  children: ReactNode;
}

const Table = ({ titleId, columnIds, children }: TableProps) => (
  <HeadedSection titleId={titleId}>
    <table style={{ width: '100%', borderSpacing: '0 0.25rem' }}>
      <thead>
        <tr>
          {columnIds.map((id) => (
            <HeaderCell key={id} scope="col">
              <Translate id={id} />
            </HeaderCell>
          ))}
        </tr>
      </thead>
      <tbody>{children}</tbody>
    </table>
  </HeadedSection>
);

interface RowProps {
  picture: ReactNode;
  name: string;
  figures: ReactNode[];
  /** Without it the row leads nowhere. */
  href?: string;
}

function Row({ picture, name, figures, href }: RowProps) {
  const { push } = useHistory();
  const label = (
    <Name>
      {picture}
      <T6>{name}</T6>
    </Name>
  );
  return (
    <DataRow onClick={href ? () => push(href) : undefined} leads={Boolean(href)}>
      <td>{href ? <NameButton type="button">{label}</NameButton> : label}</td>
      {figures.map((figure, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the columns are fixed
        <FigureCell key={index}>{figure}</FigureCell>
      ))}
    </DataRow>
  );
}

export function MostActiveRooms() {
  const { data } = useAppAnalyticsContext();
  return (
    <Table titleId="most_active_rooms" columnIds={['room', 'views', 'posts']}>
      {data.activeRooms?.map((stats) => (
        <ActiveRoomRow key={stats.room.id} {...stats} />
      ))}
    </Table>
  );
}

const ActiveRoomRow = ({ room, views, postCount }: Entry<'activeRooms'>) => (
  <Row
    picture={
      <RoomIcon>
        <IconImageSvgPreview src={room.iconUrl} svgIcon={room.svgIcon} size={80} border="square" />
      </RoomIcon>
    }
    name={room.name}
    figures={[views || '-', postCount || '-']}
    href={`/rooms/${room.id}/details`}
  />
);

export function MostActivePosts() {
  const { data } = useAppAnalyticsContext();
  return (
    <Table titleId="most_active_posts" columnIds={['post', 'views', 'comments']}>
      {data.activePosts?.map((stats) => (
        <ActivePostRow key={stats.post.id} {...stats} />
      ))}
    </Table>
  );
}

const ActivePostRow = ({ post, views, commentCount }: Entry<'activePosts'>) => (
  <Row
    picture={<Icon icon={faFile} />}
    name={decodeHTML(post.content.title)}
    figures={[views || '-', commentCount || '-']}
    href={`/rooms/${post.room?.id}/posts/${post.id}`}
  />
);

export function MostActivePlugins() {
  const { data } = useAppAnalyticsContext();
  return (
    <Table titleId="most_active_plugins" columnIds={['plugin', 'views']}>
      {data.activePlugins?.map((stats) => (
        <ActivePluginRow key={stats.plugin.id} {...stats} />
      ))}
    </Table>
  );
}

const ActivePluginRow = ({ plugin, views }: Entry<'activePlugins'>) => (
  <Row
    picture={
      plugin.iconUrl ? <PluginImage src={plugin.iconUrl} alt="" /> : <Wrench icon={faWrench} />
    }
    name={plugin.value}
    figures={[views ?? '_']}
  />
);

const HeaderCell = styled.th`
  padding: 0.25rem 0.5rem;
  color: ${({ theme }) => theme.color.neutral[500]};
  font-size: 0.75rem;
  font-weight: 600;
  &:first-of-type {
    width: 60%;
    text-align: start;
  }
`;

const DataRow = styled('tr', {
  shouldForwardProp: (name) => name !== 'leads',
})<{ leads: boolean }>`
  color: ${({ theme }) => theme.color.neutral[600]};
  cursor: ${({ leads }) => (leads ? 'pointer' : 'default')};
  > td {
    border: solid ${({ theme }) => theme.color.neutral[200]};
    border-width: 1px 0;
  }
  > td:first-of-type {
    border-inline-start-width: 1px;
    border-start-start-radius: 0.375rem;
    border-end-start-radius: 0.375rem;
  }
  > td:last-of-type {
    border-inline-end-width: 1px;
    border-start-end-radius: 0.375rem;
    border-end-end-radius: 0.375rem;
  }
  &:hover > td {
    background: ${({ theme }) => theme.color.neutral[50]};
  }
`;

const FigureCell = styled.td`
  text-align: center;
  font-size: 0.875rem;
`;

/** The row handles the click; the button makes it work by keyboard. */
const NameButton = styled.button`
  width: 100%;
  padding: 0;
  border: none;
  background: none;
  color: inherit;
  font: inherit;
  text-align: start;
  cursor: inherit;
`;

const Name = styled.span`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  padding: 0.25rem 0.5rem;
  overflow-wrap: anywhere;
`;

const RoomIcon = styled.span`
  display: flex;
  flex: none;
  align-items: center;
  justify-content: center;
  width: 2.5rem;
  height: 2.5rem;
  overflow: hidden;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.primary};
`;

const PluginImage = styled.img`
  flex: none;
  width: 2.5rem;
  height: 2.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  object-fit: contain;
`;

const Wrench = styled(Icon)`
  color: ${brandTextColor('primary')};
`;
