import type { ApolloCache } from '@apollo/client';
import type { memberEmailFieldsFragment as Member } from 'app/vantor/gql/generated/operations';
import { MEMBER_EMAIL_FIELDS } from 'app/vantor/gql/src/users/fragments/memberEmailFields';

export type MemberEmail = Member['emails'][number];

/** A member's addresses as they are shown, pending changes included. */
export const cachedEmails = (cache: ApolloCache, id: number) =>
  cache.readFragment({
    id: cache.identify({ __typename: 'User', id }),
    fragment: MEMBER_EMAIL_FIELDS,
    optimistic: true,
  });

export const withoutAddress = (member: Member, address: string): Member => ({
  ...member,
  email: member.email
    ? member.email
        .split(',')
        .filter((one) => one !== address)
        .join(',')
    : null,
  emails: member.emails.filter((one) => one.address !== address),
});

export const withPrimary = (member: Member, address: string): Member => ({
  ...member,
  emails: member.emails.map((one) => ({ ...one, primary: one.address === address })),
});

const withVisibility =
  (showInProfile: boolean) =>
  (member: Member, address: string): Member => ({
    ...member,
    emails: member.emails.map((one) => (one.address === address ? { ...one, showInProfile } : one)),
  });

export const withShown = withVisibility(true);
export const withHidden = withVisibility(false);
