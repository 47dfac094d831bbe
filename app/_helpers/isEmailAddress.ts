/** A plausible address. Without commas, since a member's addresses are also sent as one list. */
export const isEmailAddress = (text: string) => /^[^\s@,]+@[^\s@,]+\.[^\s@,]+$/.test(text);
