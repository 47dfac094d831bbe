import { faInfoCircle } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import type { UserEntry } from 'app/vantor/hooks/dashboards/query/useAnalyticsDashboard';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { ShowMoreList } from '../shared/ShowMoreList';
import { useAnalyticsContext } from './AnalyticsContext';
import { Attachment, Post, User } from './rows';
import { Widget } from './Widget';

const BANDS = [
  { id: 'top', labelId: 'top' },
  { id: 'middle', labelId: 'middle' },
  { id: 'low', labelId: 'low' },
] as const;

const METHODS = [
  { id: 'appEmail', labelId: 'app_and_email' },
  { id: 'email', labelId: 'email_only' },
  { id: 'notEngaged', labelId: 'not_engaged' },
] as const;

const METHOD_REPORTS = {
  appEmail: 'users_engaged_through_app_email',
  email: 'users_engaged_through_email_only',
  notEngaged: 'users_not_engaged',
} as const;

export function MostViewedPosts() {
  const { mostViewedPosts } = useAnalyticsContext();
  if (!mostViewedPosts.length) return null;
  return (
    <Widget titleId="most_viewed_posts" report="popular_posts">
      <ShowMoreList data={mostViewedPosts} chunkSize={5}>
        {({ items }) => items.map((post) => <Post key={post.id} {...post} />)}
      </ShowMoreList>
    </Widget>
  );
}

/** The server has no report for this section. */
export function PopularAttachments() {
  const { mostViewedAttachments } = useAnalyticsContext();
  if (!mostViewedAttachments.length) return null;
  return (
    <Widget titleId="popular_attachments">
      <ShowMoreList data={mostViewedAttachments} chunkSize={10}>
        {({ items }) => items.map((file) => <Attachment key={file.id} {...file} />)}
      </ShowMoreList>
    </Widget>
  );
}

export function UserPageViews() {
  const { userPageViews, userPageViewType, onSetUserPageView } = useAnalyticsContext();
  return (
    <Widget
      titleId="page_views"
      report={`${userPageViewType}_usage_users`}
      views={{ options: BANDS, selected: userPageViewType, onSelect: onSetUserPageView }}
    >
      <RangeBar>
        <Icon icon={faInfoCircle} />
        <T6>
          {userPageViews.range} <Translate id="page_views" />
        </T6>
      </RangeBar>
      <Users users={userPageViews.users} />
    </Widget>
  );
}

export function EngagementMethod() {
  const {
    userEngagementMethod: users,
    engagementMethodType,
    onSetEngagementMethod,
  } = useAnalyticsContext();
  return (
    <Widget
      titleId="engagement_method"
      report={users.length ? METHOD_REPORTS[engagementMethodType] : undefined}
      views={{ options: METHODS, selected: engagementMethodType, onSelect: onSetEngagementMethod }}
    >
      <Users users={users} />
    </Widget>
  );
}

const Users = ({ users }: { users: readonly UserEntry[] }) => (
  <ShowMoreList data={users} chunkSize={10}>
    {({ items }) => items.map((user) => <User key={user.id} {...user} />)}
  </ShowMoreList>
);

const RangeBar = styled.div`
  display: flex;
  align-items: center;
  height: 2.5rem;
  margin-bottom: 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
