import { faEnvelope } from '@fortawesome/free-regular-svg-icons';
import { type AvatarUser, UserAvatar } from 'app/_components/elements/UserAvatar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useCreatePrivateMessageToAuthor } from 'app/_views/PostViews/postActionHooks/useCreatePrivateMessageToAuthor';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import { Button } from 'lib/ui';
import { type Progress, ProgressCard, type WithFooter } from './ProgressCard';

interface UserProgressListItemProps extends WithFooter {
  user: AvatarUser & { id: number };
  progress?: Progress;
}

/** A member's progress, with a button that starts a private post to them. */
export function UserProgressListItem({ user, ...rest }: UserProgressListItemProps) {
  const name = user.displayName ?? '';
  const label = useTranslation().translate('send_private_post_to', { name });
  const { createPrivateMessage } = useCreatePrivateMessageToAuthor({
    post: { user: { id: user.id, displayName: name, avatarSrc: user.avatarSrc } },
  });
  return (
    <ListItem border>
      <ProgressCard
        picture={<UserAvatar user={user} size={64} />}
        name={name}
        action={
          <Button
            tertiary
            width="auto"
            rightIcon={faEnvelope}
            title={label}
            onClick={createPrivateMessage}
          />
        }
        {...rest}
      />
    </ListItem>
  );
}
