import type { TypedDocumentNode } from '@apollo/client';
import type {
  GetMemberProfileQueryVariables,
  profileDetailsFieldsFragment,
} from 'app/vantor/gql/generated/operations';
import { GET_MEMBER_PROFILE } from 'app/vantor/gql/src/users/query/getMemberProfile';

/** A member's full profile. */
export interface Profile extends Omit<profileDetailsFieldsFragment, 'customFormFields'> {
  /** The values of the profile form, by field name. */
  customFormFields: Record<string, { value: unknown } | undefined> | null;
}

/** The cache parses `customFormFields`. */
export const MEMBER_PROFILE = GET_MEMBER_PROFILE as TypedDocumentNode<
  { getMemberProfile: Profile },
  GetMemberProfileQueryVariables
>;
