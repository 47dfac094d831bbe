import { byDisplayName, type Member, shownTo } from '../store/members';

/** Without case and accents. */
export const folded = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** Each word is looked for in every record. Nobody types more characters than these. */
const LONGEST_SEARCH = 500;

/** The words of a search. */
export const wordsOf = (search: string) =>
  folded(search.slice(0, LONGEST_SEARCH)).split(/\s+/).filter(Boolean);

/** Whether the text contains every word of the search, ignoring case and accents. */
export const containsWords = (text: string, search?: string | null) =>
  wordsOf(search ?? '').every((word) => folded(text).includes(word));

/** The members that match by name, alias or an address that the viewer may see, sorted by name. */
export function membersByName(members: Member[], viewer: Member, search?: string | null) {
  const textOf = (member: Member) => {
    const addresses = shownTo(viewer, member, member.emails).map(({ address }) => address);
    return [member.displayName, member.alias, ...addresses].join(' ');
  };
  return members.filter((member) => containsWords(textOf(member), search)).sort(byDisplayName);
}
