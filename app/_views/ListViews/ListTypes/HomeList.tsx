import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useQueryParams } from 'app/_helpers/hooks/useQueryParams';
import { useUpdateSearchParams } from 'app/_helpers/hooks/useUpdateSearchParams';
import { useTranslate } from 'app/_translate';
import { HomeFeedApps } from 'app/plugins/HomeFeedApps/HomeFeedApps';
import { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { useAllPostsReadHomefeedSubscriptions } from 'app/vantor/hooks/posts/subscriptions/useAllPostsReadHomefeedSubscriptions';
import { usePostPublishedInHomefeedSubscription } from 'app/vantor/hooks/posts/subscriptions/usePostPublishedInHomefeedSubscription';
import { useEffect, useState } from 'react';
import { FilterInput, FilterPlace } from '../FilterComponents/FilterInput';
import { MarkAllReadType } from '../FilterComponents/MarkAllReadType';
import { UnreadControls } from '../FilterComponents/UnreadControls';
import { ListContent } from './ListContent';
import { PostList } from './PostList/PostList';

const FILTER_DELAY = 800;

/** The home feed, with a text filter and an unread filter. Using one hides the other. */
export function HomeList() {
  const { update } = useUpdateSearchParams();
  const { unread } = useQueryParams();
  const [text, setText] = useState('');
  const [searchValue, setSearchValue] = useState('');
  const [showUnread, setShowUnread] = useState(unread === '1');
  const { homefeedHasNewPost } = usePostPublishedInHomefeedSubscription();
  const { allPostsReadHomefeedRefetch } = useAllPostsReadHomefeedSubscriptions();
  const filterLabel = useTranslate({ id: 'filter' });

  const search = useDebounce((value: string) => {
    update({ key: 'q', value });
    setSearchValue(value);
  }, FILTER_DELAY);
  // A debounced call after unmount would navigate back to this page.
  useEffect(() => search.cancel, [search]);
  const changeText = (value: string) => {
    setText(value);
    search(value);
    // Clearing the filter applies immediately.
    if (!value) search.flush();
  };
  const changeUnread = (isOn: boolean) => {
    // If a pending text filter still applied, each control would end up hiding the other.
    search.cancel();
    setText('');
    update({ key: 'unread', value: isOn ? '1' : '' });
    setShowUnread(isOn);
  };
  return (
    <ListContent>
      <HomeFeedApps />
      {showUnread ? (
        <FilterPlace />
      ) : (
        <FilterInput searchLabel={filterLabel} value={text} onChange={changeText} />
      )}
      {!searchValue && (
        <UnreadControls
          showUnread={showUnread}
          onUnreadChange={changeUnread}
          postListType={PostListType.home}
          markAllReadType={MarkAllReadType.home}
        />
      )}
      <PostList
        type={PostListType.home}
        // An empty string would be cached as a different list than no filter.
        searchValue={searchValue || undefined}
        showUnread={showUnread}
        padded
        shouldRefetch={homefeedHasNewPost + allPostsReadHomefeedRefetch}
      />
    </ListContent>
  );
}
