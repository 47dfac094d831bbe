import type { groupFieldsFragment } from 'app/vantor/gql/generated/operations';

/** Selects members by a profile field or, if so named, by an "event" or "training" of this id. */
interface GroupUserAttribute {
  name: string;
  value: string[];
}

/** A set of members, which gives them rooms and plugins. */
export interface Group extends Omit<groupFieldsFragment, 'userAttributes'> {
  userAttributes?: GroupUserAttribute[] | null;
}
