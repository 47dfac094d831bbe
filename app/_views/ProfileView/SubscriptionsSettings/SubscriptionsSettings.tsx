import { LongList } from 'app/_components/LongList/LongList';
import { type PhraseId, Translate } from 'app/_translate';
import { RoomItem } from 'app/_views/ListViews/ListItems/Room/RoomItem';
import { SavedSearchItem } from 'app/_views/ListViews/ListItems/SavedSearchItem';
import { UserItem } from 'app/_views/ListViews/ListItems/User/UserItem';
import { useSubscriptions } from 'app/vantor/hooks/subscriptions/query/useSubscriptions';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { Spinner } from 'lib/components/Spinner';
import { styled, T4, T5, T6 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import type { ReactNode } from 'react';
import { FolderList } from './FolderList';
import { Subscription } from './Subscription';

/** The tab that lists the searches, rooms and members that a member follows. */
export default function SubscriptionsSettings({ user: { id: userId } }: { user: Profile }) {
  const { data, loading } = useSubscriptions({ userId });
  if (loading && !data) return <Spinner isRelative size={50} />;

  return (
    // Takes the focus when an entry is removed along with its button.
    <Padded tabIndex={-1}>
      <Heading>
        <Translate id="sub_settings_header" />
      </Heading>
      <Blurb>
        <Translate id="subscription_settings_blurb" />
      </Blurb>
      <Section labelId="sub_settings_saved_header" items={data?.savedSearches}>
        {({ id, ...search }) => (
          <Subscription type="savedSearches" id={Number(id)} name={search.name} userId={userId}>
            <SavedSearchItem {...search} />
          </Subscription>
        )}
      </Section>
      <Section labelId="rooms_and_folder_subscriptions" items={data?.rooms}>
        {({ folders, ...room }) => (
          <Subscription type="rooms" id={room.id} name={room.name} userId={userId}>
            <RoomItem
              {...room}
              clickable={false}
              footerComponent={folders.length > 0 && <FolderList {...{ userId, folders }} />}
            />
          </Subscription>
        )}
      </Section>
      <Section labelId="profile_member_subs" items={data?.users}>
        {(user) => (
          <Subscription
            type="members"
            id={user.id}
            name={user.displayName || user.alias || ''}
            userId={userId}
          >
            <UserItem {...user} roomId={0} clickable={false} />
          </Subscription>
        )}
      </Section>
    </Padded>
  );
}

interface SectionProps<T> {
  labelId: PhraseId;
  items: readonly T[] | undefined;
  /** Renders one entry. */
  children: (item: T) => ReactNode;
}

function Section<T extends { id: number | string }>({ labelId, items, children }: SectionProps<T>) {
  if (!items?.length) return null;
  return (
    <StyledContainer>
      <StyledHeaderLabel>
        <Translate id={labelId} />
      </StyledHeaderLabel>
      <LongList items={items} renderItem={children} refreshRows={undefined} />
    </StyledContainer>
  );
}

const Padded = styled.div`
  padding: 0.5rem;
  outline: none;
  color: ${neutral(600)};
`;

const Heading = styled(T4.withComponent('h2'))`
  margin: 0;
`;

const Blurb = styled(T6.withComponent('p'))`
  margin: 0.25rem 0 1rem;
  font-weight: normal;
`;

const StyledContainer = styled.section`
  display: flex;
  flex-direction: column;
  margin-bottom: 0.5rem;
`;

const StyledHeaderLabel = styled(T5.withComponent('h3'))`
  margin: 0 0 0.5rem;
`;
