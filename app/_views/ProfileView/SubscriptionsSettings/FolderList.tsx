import { faFolder } from '@fortawesome/free-solid-svg-icons';
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { useAddSubscription } from 'app/vantor/hooks/subscriptions/mutations/useAddSubscription';
import { useRemoveSubscription } from 'app/vantor/hooks/subscriptions/mutations/useRemoveSubscription';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { SwitchRow } from '../SwitchRow';
import { useSubscriptionToast } from './useSubscriptionToast';

interface Folder {
  id: number;
  name: string;
  subscribed: boolean;
}

/** A followed room's folders, each with its subscription switch. */
export const FolderList = ({ userId, folders }: { userId: number; folders: readonly Folder[] }) => (
  <List>
    {folders.map((folder) => (
      <FolderItem key={folder.id} userId={userId} folder={folder} />
    ))}
  </List>
);

function FolderItem({ userId, folder }: { userId: number; folder: Folder }) {
  const adding = useAddSubscription({ userId, type: 'folders' });
  const removing = useRemoveSubscription({ userId, type: 'folders' });
  const announce = useSubscriptionToast(folder.name);
  const toggle = async () => {
    if (folder.subscribed) await removing.unsubscribe({ subscriptionId: folder.id });
    else await adding.subscribe({ subscription: folder.id });
    announce(folder.subscribed ? 'unsubscribe' : 'subscribe');
  };
  return (
    <SwitchRow>
      <FolderIcon icon={faFolder} />
      <Checkbox
        inlineLabel
        tertiary
        variant={CheckboxVariant.switch}
        label={folder.name}
        checked={folder.subscribed}
        loading={adding.loading || removing.loading}
        onChange={toggle}
      />
    </SwitchRow>
  );
}

const List = styled.div`
  display: flow-root;
  padding: 0.5rem 0.5rem 0;
  background: ${neutral(50)};
`;

const FolderIcon = styled(Icon)`
  border-radius: 0.375rem;
  background: ${white};
`;
