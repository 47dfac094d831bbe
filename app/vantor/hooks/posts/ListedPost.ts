import type { postListFieldsFragment } from 'app/vantor/gql/generated/operations';

/** When an event takes place; times are Unix seconds. */
export interface EventTimes {
  start_datetime: number;
  end_datetime?: number | null;
  allDayChecked?: boolean;
  creator_timezone?: string;
}

/** A plain value, or the selected options of a select field. */
export type Chosen = string | number | { value: string | number }[] | null;

/** The shape of a post's `typeSpecificProps`. Which of them are set depends on the post's type. */
export interface PostProps {
  status?: string;
  /** Unix seconds. */
  dueDate?: number | null;
  datetime?: EventTimes | null;
  bedrooms?: Chosen;
  baths?: Chosen;
  price?: Chosen;
  company?: string;
}

/** A post with the fields that lists return. */
export interface ListedPost extends Omit<postListFieldsFragment, 'typeSpecificProps'> {
  typeSpecificProps?: PostProps | null;
}
