/** The text of a caught value. */
export const errorMessage = (error: unknown) =>
  error instanceof Error ? error.message : String(error);
