import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { HttpError } from 'lib/http';

/** Whether the server rejected the request with a GraphQL error, as opposed to a network error. */
export const isServerRejection = (error: unknown) => CombinedGraphQLErrors.is(error);

/**
 * Whether the server refused the requested record itself. An internal error, a rejected request
 * (no path) or a failed nested field doesn't mean that the record is gone.
 */
export const isRecordRefused = (error: unknown) =>
  isServerRejection(error) &&
  error.errors.some(
    ({ path, extensions }) => path?.length === 1 && extensions?.code !== 'INTERNAL_SERVER_ERROR',
  );

/** Whether the server itself went wrong, rather than refuse something. */
export const isInternalError = (error: unknown) =>
  isServerRejection(error) &&
  error.errors.every(({ extensions }) => extensions?.code === 'INTERNAL_SERVER_ERROR');

/** These refusals say what the member can do about them. */
const EXPLAINED = ['BAD_USER_INPUT', 'TOO_MANY_REQUESTS'];

/** Why the server refused a REST request, such as an upload. */
function restReason({ status, data }: HttpError) {
  const { error } = Object(data);
  return status < 500 && typeof error === 'string' ? error : undefined;
}

/** Why the server refused what the member entered. A malformed request has no path. */
export function refusalReason(error: unknown) {
  if (error instanceof HttpError) return restReason(error);
  if (!isServerRejection(error)) return undefined;
  return error.errors.find(
    ({ path, extensions }) => path && EXPLAINED.includes(String(extensions?.code)),
  )?.message;
}

/** Whether something that the request names doesn't exist, say because a colleague has deleted it. */
export const isMissing = (error: unknown) =>
  isServerRejection(error) &&
  error.errors.some(({ extensions }) => extensions?.code === 'NOT_FOUND');

/** Whether the member lacks the right to what they asked for, so that no retry would help. */
export const isAccessRefused = (error: unknown) =>
  isServerRejection(error) &&
  error.errors.some(({ extensions }) => extensions?.code === 'FORBIDDEN');
