const BACKGROUNDS = 12;
const WITHOUT_INITIALS = 1;

const firstLetter = ([letter = '']: string) => letter;

/** A member's initials as they are written in the name: one for each word, else the handle's first. */
export function initialsOf(displayName: unknown, alias: string | null | undefined) {
  if (!displayName) return firstLetter(alias ?? '');
  return typeof displayName === 'string' ? displayName.split(' ').map(firstLetter).join('') : 'U';
}

/** Index of the theme background for a member without a photo. */
export const backgroundIndex = (initials: string) =>
  initials ? initials.charCodeAt(0) % BACKGROUNDS : WITHOUT_INITIALS;
