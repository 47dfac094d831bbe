import type { Actor } from '../context';
import { readableProfileValues } from '../profileFields';
import type { Member } from '../store/members';

/** The texts in a stored value, at any depth: mentions and data set rows are lists of records. */
function textsIn(value: unknown): string[] {
  if (typeof value !== 'object') return value === undefined ? [] : [String(value)];
  return Object.values(value ?? {})
    .filter((inner) => typeof inner !== 'number')
    .flatMap(textsIn);
}

/** An empty text is in every value. */
export function holdsText(value: unknown, text: unknown): boolean {
  const wanted = String(text ?? '')
    .trim()
    .toLowerCase();
  return !wanted || textsIn(value).some((one) => one.toLowerCase().includes(wanted));
}

/** What every profile has, whatever its form. */
export const systemAttributesOf = (user: Member): Record<string, unknown> => ({
  username: user.username,
  first_name: user.firstName,
  last_name: user.lastName,
  user_avatar_src: user.avatarSrc,
});

/** A text to look for in the profile field of that name. */
type ProfileFilter = [name: string, text: unknown];

/** The filters in a request, without the empty ones. Call it once for all members: there may be many. */
export const profileFiltersIn = (filters: unknown): ProfileFilter[] =>
  Object.entries(Object(filters)).filter(([, text]) => String(text ?? '').trim());

/**
 * Whether a member's profile passes every filter. Values that the caller may not read match nothing,
 * so that a filter can't reveal them.
 */
export function matchesProfile(
  { store, member }: Pick<Actor, 'store' | 'member'>,
  user: Member,
  filters: ProfileFilter[],
): boolean {
  const attributes = systemAttributesOf(user);
  const values = readableProfileValues(store, member, user);
  return filters.every(([name, text]) => holdsText(attributes[name] ?? values[name]?.value, text));
}
