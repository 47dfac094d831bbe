import { CombinedGraphQLErrors } from '@apollo/client/errors';

/** What is wrong with one input of a post, by the input's name. */
export interface ValidationError {
  inputName: string;
  message?: string;
}

/** The values that the server refused when a post was to be published; none for any other failure. */
export function formValueErrors(error: unknown): ValidationError[] {
  const details = CombinedGraphQLErrors.is(error) ? error.errors[0]?.extensions?.errors : undefined;
  if (!Array.isArray(details)) return [];
  return details.filter(({ type }) => type === 'InvalidFormValue');
}
