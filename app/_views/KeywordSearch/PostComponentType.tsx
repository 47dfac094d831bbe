import { PostItemAlt } from 'app/_views/ListViews/ListItems/Post/PostItemAlt';
import { RoomItem } from 'app/_views/ListViews/ListItems/Room/RoomItem';
import { UserItem } from 'app/_views/ListViews/ListItems/User/UserItem';
import type { KeywordSearchListItemType } from 'app/vantor/hooks/plugins/query/PluginOptions';
import type { KeywordResult } from 'app/vantor/hooks/search/query/useKeywordSearch';
import type { ComponentType } from 'react';
import {
  type ItemProps,
  MinimalPostItem,
  MinimalProfileItem,
  MinimalRoomItem,
} from './minimalItems';

type TypeMap = { [Type in 'User' | 'Post' | 'Room']: ComponentType<ItemProps<Type>> };

/** The rows of each style, by GraphQL type. */
export const ListItemTypesMap: Record<KeywordSearchListItemType, TypeMap> = {
  minimal: { User: MinimalProfileItem, Post: MinimalPostItem, Room: MinimalRoomItem },
  classic: { User: UserItem, Post: PostItemAlt, Room: RoomItem },
};

interface PostComponentTypeProps {
  item: KeywordResult;
  typeMap: TypeMap;
  keyword: string;
}

/** A result's row. Results of unknown types are skipped. */
export function PostComponentType({ item, typeMap, keyword }: PostComponentTypeProps) {
  switch (item.__typename) {
    case 'User':
      return <typeMap.User {...item} keyword={keyword} />;
    case 'Post':
      return <typeMap.Post {...item} keyword={keyword} />;
    case 'Room':
      return <typeMap.Room {...item} keyword={keyword} />;
    default:
      return null;
  }
}
