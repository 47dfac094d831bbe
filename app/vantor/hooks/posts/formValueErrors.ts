import { CombinedGraphQLErrors } from '@apollo/client/errors';

/** A validation error for one input of a post. */
export interface ValidationError {
  inputName: string;
  message?: string;
}

/** Extracts the field validation errors from a failed publish; empty for any other error. */
export function formValueErrors(error: unknown): ValidationError[] {
  const details = CombinedGraphQLErrors.is(error) ? error.errors[0]?.extensions?.errors : undefined;
  if (!Array.isArray(details)) return [];
  return details.filter(({ type }) => type === 'InvalidFormValue');
}
