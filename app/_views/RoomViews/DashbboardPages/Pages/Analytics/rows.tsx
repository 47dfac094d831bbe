import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { Translate } from 'app/_translate';
import { Cover } from 'app/_views/ListViews/ListItems/Base/Cover';
import { CoverIconType } from 'app/_views/ListViews/ListItems/Base/CoverIconType';
import { GenericLinkBase } from 'app/_views/ListViews/ListItems/Base/GenericLinkBase';
import { routes } from 'app/navigation/routes';
import type {
  UserEntry,
  ViewedEntry,
} from 'app/vantor/hooks/dashboards/query/useAnalyticsDashboard';
import { decodeHTML } from 'lib/decodeHTML';
import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';
import { generatePath, useNavigate } from 'react-router-dom';

export const Post = ({ name, views, href }: ViewedEntry) => (
  <Row
    href={href}
    picture={<Cover type={CoverIconType.post} size={30} />}
    name={decodeHTML(name)}
    count={<ViewCount views={views} />}
  />
);

export const Attachment = ({ name, views, href }: ViewedEntry) => (
  <Row href={href} name={name} count={<ViewCount views={views} />} />
);

export const User = (user: UserEntry) => (
  <Row
    href={generatePath(routes.profile, { userId: String(user.id) })}
    picture={<UserAvatar user={user} size={30} />}
    name={user.displayName}
    count={user.views}
  />
);

const ViewCount = ({ views }: { views: number }) => (
  <Translate id="views_smart" extraProps={{ smart_count: views }} />
);

interface RowProps {
  href: string;
  picture?: ReactNode;
  name: string;
  count: ReactNode;
}

function Row({ href, picture, name, count }: RowProps) {
  const navigate = useNavigate();
  return (
    <GenericLinkBase onClick={() => navigate(href)}>
      <Cells>
        {picture && <Picture aria-hidden>{picture}</Picture>}
        <Name title={name}>{name}</Name> <Count>{count}</Count>
      </Cells>
    </GenericLinkBase>
  );
}

const Cells = styled.span`
  display: flex;
  flex: 1;
  align-items: center;
  gap: 0.5rem;
  min-width: 0;
  padding: 0 0.5rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  white-space: nowrap;
`;

const Picture = styled.span`
  flex: none;
  width: 30px;
  height: 30px;
`;

const Name = styled(T6)`
  max-width: 18rem;
  overflow: hidden;
  text-overflow: ellipsis;
`;

const Count = styled(T6)`
  margin-left: auto;
`;
