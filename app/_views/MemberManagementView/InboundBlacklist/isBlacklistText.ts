import { isEmailAddress } from 'app/_helpers/isEmailAddress';

/** Accepts an email address, or a domain with a leading "@". */
export const isBlacklistText = (text: string) =>
  isEmailAddress(text) || isEmailAddress(`test${text}`);
