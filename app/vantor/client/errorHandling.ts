/** Texts that a REST answer may carry as its error and that members are meant to read. */
export const predefinedErrors: string[] = [];

/** Some REST answers report a failure with a status of success and an "error" in the body. */
export function checkFor200ErrorResponse({ res }: { res: unknown }) {
  const error = (res as { error?: unknown } | null)?.error;
  if (!error) return;
  const isKnown = predefinedErrors.some((text) => text === error);
  throw new Error(isKnown ? String(error) : 'An error occurred while making this request');
}
