import { faComments, faHeart } from '@fortawesome/free-regular-svg-icons';
import { faAt, faHashtag, faRss } from '@fortawesome/free-solid-svg-icons';
import { NotificationType } from 'app/types';
import { Icon } from 'lib/components/Icon';
import { iconInStyle } from 'lib/icons/iconStyle';

const followed = iconInStyle('regular', faRss);

const icons: Partial<Record<NotificationType, typeof followed>> = {
  [NotificationType.like]: faHeart,
  [NotificationType.mentioned]: iconInStyle('regular', faAt),
  [NotificationType.loop_mention]: iconInStyle('regular', faAt),
  [NotificationType.replied_to_comment]: faComments,
  [NotificationType.replied_to_post]: faComments,
  [NotificationType.chat]: faComments,
  [NotificationType.hashtag]: iconInStyle('regular', faHashtag),
};

const getTypeIcon = ({ type }: { type: NotificationType }) => icons[type] ?? followed;

export const TypeIcon = ({ type }: { type: NotificationType }) => (
  <Icon icon={getTypeIcon({ type })} />
);
