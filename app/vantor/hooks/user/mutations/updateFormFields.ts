import type { ApolloCache } from '@apollo/client';
import { MEMBER_FORM_FIELDS } from 'app/vantor/gql/src/users/fragments/memberFormFields';

type Fields = Record<string, unknown>;

/** Changes a member's profile values, if they are cached. */
export function updateFormFields(cache: ApolloCache, id: number, change: (old: Fields) => Fields) {
  cache.updateFragment(
    { id: cache.identify({ __typename: 'User', id }), fragment: MEMBER_FORM_FIELDS },
    (member) =>
      member ? { ...member, customFormFields: change(Object(member.customFormFields)) } : undefined,
  );
}
