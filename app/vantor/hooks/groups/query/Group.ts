import type { groupFieldsFragment } from 'app/vantor/gql/generated/operations';

/** Selects the members whose profile field has one of the values. */
export interface GroupUserAttribute {
  name: string;
  value: string[];
}

/** A set of members, which gives them rooms and plugins. */
export interface Group extends Omit<groupFieldsFragment, 'userAttributes'> {
  userAttributes?: GroupUserAttribute[] | null;
}
