import { faInfoCircle, type IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { DefaultListMenu } from 'app/_components/MenuDropdowns/DefaultListMenu';
import { type PhraseId, Translate } from 'app/_translate';
import {
  usePostViewerInputStats,
  type ViewerInputStatsUser,
} from 'app/vantor/hooks/posts/query/usePostViewerInputStats';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';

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
  const { data, loading, error } = usePostViewerInputStats(filter, 'network-only');
  const members = data?.users ?? [];
  const footer = action && members.length > 0 && (
    <Footer>
      <Button
        rightIcon={action.icon}
        text={<Translate id={action.labelId} />}
        onClick={() => action.run(members)}
      />
    </Footer>
  );
  return (
    <DefaultListMenu
      open
      icon={faInfoCircle}
      items={members.map(({ user }) => ({ id: user.id, value: user.displayName }))}
      footerComponent={footer}
      {...{ headerText, anchorEl, onClose, loading, error }}
    />
  );
}

const Footer = styled.div`
  padding: 0.5rem;
`;
