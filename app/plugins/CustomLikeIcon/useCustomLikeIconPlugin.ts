import { faHeart as faEmptyHeart } from '@fortawesome/free-regular-svg-icons';
import { faHeart } from '@fortawesome/free-solid-svg-icons';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { useStoredIcon } from 'lib/icons/useStoredIcon';
import { DEFAULT_LIKE_ICON, likeIconKey } from './likeIconKey';

/** The icons of a room's like buttons. Undefined while a custom one loads, so no heart flashes. */
export function useCustomLikeIconPlugin({ roomId = 0 }: { roomId?: number }) {
  const { data } = usePlugins({ type: PluginType.CustomLikeIcon });
  const key = likeIconKey(
    data.map((plugin) => plugin.typeSpecificProps),
    roomId,
  );
  const customKey = key === DEFAULT_LIKE_ICON ? null : key;
  const likeIcon = useStoredIcon(customKey, 'regular');
  const likedIcon = useStoredIcon(customKey, 'solid');
  if (likeIcon === null) return { likeIcon: faEmptyHeart, likedIcon: faHeart };
  return { likeIcon, likedIcon };
}
