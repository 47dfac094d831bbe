/** REST error messages that may be shown to members verbatim. */
const predefinedErrors: string[] = [];

/** Some REST responses report a failure with status 200 and an `error` field in the body. */
export function checkFor200ErrorResponse({ res }: { res: unknown }) {
  const error = (res as { error?: unknown } | null)?.error;
  if (!error) return;
  const isKnown = predefinedErrors.some((text) => text === error);
  throw new Error(isKnown ? String(error) : 'An error occurred while making this request');
}
