import { faInfoCircle, faTimes, type IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { Menu } from 'app/_components/MenuDropdowns/Menu';
import { type PhraseId, Translate, useTranslate } from 'app/_translate';
import {
  usePostViewerInputStats,
  type ViewerInputStatsUser,
} from 'app/vantor/hooks/posts/query/usePostViewerInputStats';
import { Glyph } from 'lib/components/Glyph';
import { Spinner } from 'lib/components/Loaders';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { IconButton } from './IconButton';

/** Something to do with everybody in the list. */
export interface ListAction {
  labelId: PhraseId;
  icon: IconDefinition;
  run: (members: ViewerInputStatsUser[]) => unknown;
}

interface ViewerInputListMenuProps {
  headerText: string;
  postId: number;
  responseFilter: string | number;
  action?: ListAction;
  anchorEl: HTMLElement;
  onClose: () => void;
}

/** The members who gave one answer, fetched anew on every opening. */
export function ViewerInputListMenu({
  headerText,
  action,
  anchorEl,
  onClose,
  ...filter
}: ViewerInputListMenuProps) {
  const { data, error } = usePostViewerInputStats(filter, 'network-only');
  const closeLabel = useTranslate({ id: 'close' });
  const members = error ? [] : (data?.users ?? []);
  return (
    <Menu open anchorEl={anchorEl} onClose={onClose}>
      <Header>
        <Glyph icon={faInfoCircle} />
        <Title>{headerText}</Title>
        <IconButton icon={faTimes} label={closeLabel} onClick={onClose} />
      </Header>
      {error && <Line role="alert">Error: failed to fetch</Line>}
      {!error && !data && <Loading size={40} isRelative text="Loading..." />}
      {!error && data?.users.length === 0 && <Line>No one</Line>}
      {members.length > 0 && (
        <Names tabIndex={0} aria-label={headerText}>
          {members.map(({ user }) => (
            <li key={user.id}>
              <Line>{user.displayName}</Line>
            </li>
          ))}
        </Names>
      )}
      {action && members.length > 0 && (
        <Footer>
          <Button
            rightIcon={action.icon}
            text={<Translate id={action.labelId} />}
            onClick={() => {
              onClose();
              action.run(members);
            }}
          />
        </Footer>
      )}
    </Menu>
  );
}

const Header = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  min-width: 15rem;
  padding-left: 1rem;
`;

const Title = styled(T6)`
  flex: 1;
  font-weight: 700;
`;

const Line = styled(T6.withComponent('div'))`
  padding: 0.375rem 1rem 0.5rem;
`;

const Loading = styled(Spinner)`
  color: inherit;
`;

const Names = styled.ul`
  max-height: 15rem;
  overflow-y: auto;
  outline-offset: -2px;
  list-style: none;
`;

const Footer = styled.div`
  padding: 0.5rem;
`;
