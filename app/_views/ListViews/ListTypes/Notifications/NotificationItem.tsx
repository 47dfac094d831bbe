import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { useHistory } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { useLocalReadPostContext } from 'app/navigation/contexts/LocalReadPostContext';
import { routes } from 'app/navigation/routes';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import { NotificationType } from 'app/types';
import type { useNotificationList } from 'app/vantor/hooks/notifications/query/useNotificationList';
import { useFetchPost } from 'app/vantor/hooks/posts/query/useFetchPost';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { memo } from 'react';
import { Cover } from '../../ListItems/Base/Cover';
import { CoverIconType } from '../../ListItems/Base/CoverIconType';
import { PostBase } from '../../ListItems/Base/PostBase';
import { FooterSection } from './FooterSection';

type NotificationRecord = NonNullable<
  ReturnType<typeof useNotificationList>['notificationList']
>[number];

const LONGEST_MESSAGE = 20;
const AVATAR_SIZE = 25;

const shortened = (message: string) =>
  message.length > LONGEST_MESSAGE ? `${message.slice(0, LONGEST_MESSAGE)}...` : message;

/** A notification's row. Its id is the id of the post that it links to. */
export const NotificationItem = memo((notification: NotificationRecord) => {
  const { id, type, room, folder, user, title, message, thumbnailUrl, reason, timestamp } =
    notification;
  const { push } = useHistory();
  const readPosts = useLocalReadPostContext();
  const fetchPost = useFetchPost();
  const selected = parseId(useRouteParams().postId ?? '') === id;
  const isChat = type === NotificationType.chat;
  const href = isChat ? `/rooms/${room?.id}/chat` : `${routes.notifications}/posts/${id}`;

  const open = () => {
    readPosts?.addReadPostId(id, timestamp);
    void push(href);
    // The server marks a post as read when it is asked for, which an open one isn't again.
    if (selected) fetchPost(id).catch(() => {});
  };
  return (
    <ListItem clickable selected={selected} onClick={open}>
      <PostBase
        cover={
          <Cover coverUrl={thumbnailUrl} type={CoverIconType.discussion} selected={selected} />
        }
        sectionLabel={
          room ? (
            [room.name, folder?.name].filter(Boolean).join(' >> ')
          ) : (
            <Translate id="private_post" />
          )
        }
        title={isChat ? shortened(message ?? '') : title}
        userAvatar={<UserAvatar user={user} size={AVATAR_SIZE} />}
        displayName={user.displayName}
        read={notification.read || readPosts?.isPostRead(id, timestamp)}
        selected={selected}
        clickable
        href={href}
      />
      <FooterSection type={type} reason={reason} />
    </ListItem>
  );
});
