const isEmailAddress = (text: string) => /^[^\s@,]+@[^\s@,.]+(\.[^\s@,.]+)+$/.test(text);

/** Accepts an email address, or a domain with a leading "@". */
export const isBlacklistText = (text: string) =>
  isEmailAddress(text) || isEmailAddress(`test${text}`);
