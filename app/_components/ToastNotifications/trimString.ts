/** Cuts a longer text to its first characters and "..."; anything else stays as it is. */
export const trimString = <T>(value: T, maxLength: number): T | string =>
  typeof value === 'string' && value.length > maxLength ? `${value.slice(0, maxLength)}...` : value;
