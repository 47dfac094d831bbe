import { faDoorClosed, faFileLines, faUser } from '@fortawesome/free-solid-svg-icons';
import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { PostCover } from 'app/_views/ListViews/ListItems/Post/PostCover';
import { compactPostPath } from 'app/_views/ListViews/ListItems/Post/PostItemAlt';
import { routes } from 'app/navigation/routes';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import type { KeywordResult } from 'app/vantor/hooks/search/query/useKeywordSearch';
import { decodeHTML } from 'lib/decodeHTML';
import { generatePath } from 'react-router-dom';
import { MinimalBase } from './MinimalBase';

export type ItemProps<Type> = Extract<KeywordResult, { __typename: Type }> & { keyword: string };

const COVER_SIZE = 96;

export const MinimalPostItem = ({ keyword, ...post }: ItemProps<'Post'>) => (
  <MinimalBase
    type="post"
    icon={faFileLines}
    avatar={<PostCover {...post} size={COVER_SIZE} />}
    title={decodeHTML(post.content.title)}
    href={compactPostPath(post)}
    keyword={keyword}
  />
);

export function MinimalProfileItem({
  keyword,
  ...user
}: ItemProps<'User'> & { alias?: string | null }) {
  const { userId } = useRouteParams();
  return (
    <MinimalBase
      type="profile"
      icon={faUser}
      avatar={<UserAvatar user={user} size={48} />}
      title={user.displayName || user.alias}
      href={generatePath(routes.profile, { userId: String(user.id) })}
      selected={Number(userId) === user.id}
      keyword={keyword}
    />
  );
}

export const MinimalRoomItem = ({ id, name, iconUrl, svgIcon, keyword }: ItemProps<'Room'>) => (
  <MinimalBase
    type="room"
    icon={faDoorClosed}
    avatar={
      <IconImageSvgPreview src={iconUrl} svgIcon={svgIcon} size={COVER_SIZE} border="square" />
    }
    title={name}
    href={generatePath(routes.room, { roomId: String(id) })}
    keyword={keyword}
  />
);
