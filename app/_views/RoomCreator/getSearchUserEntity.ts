import { SearchEntityType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

/** A member as an entry of the owners picker. */
export const getSearchUserEntity = ({
  user,
}: {
  user: { id?: number; displayName?: string | null };
}): SearchEntity => ({
  __typename: 'SearchEntity',
  id: `user-${user.id}`,
  label: user.displayName ?? '',
  type: SearchEntityType.user,
  typeSpecificProps: { ...user },
});
