import type { DocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { getMainDefinition } from '@apollo/client/utilities';
import { getSessionKey } from 'app/_helpers/auth/utils';
import { PhraseError } from 'app/_translate/PhraseError';
import { forgetFailure } from 'app/vantor/client/failedQueries';
import { wasAnswered } from 'app/vantor/client/repeatLink';
import { Kind } from 'graphql';
import { isAccessRefused, isMissing, isServerRejection, refusalReason } from './isServerRejection';

export interface MutationFailure {
  /** The root field that failed. */
  field: string;
  /** Whether an optimistic update was rolled back. */
  wasReverted: boolean;
  /** Whether the member lacks the right to do this, so that trying again would not help. */
  isRefused: boolean;
  /** Whether what it was about no longer exists. */
  isMissing: boolean;
  /** The reason that the server or the client gives, if it helps the member. */
  reason?: string | PhraseError;
}

const listeners = new Set<(failure: MutationFailure) => void>();
const mutationErrors = new WeakSet<Error>();
const handledErrors = new WeakSet<Error>();
const openOutcomes = new WeakSet<Error>();

/** Whether the request may have worked all the same, and would be carried out twice if sent again. */
export const isOutcomeOpen = (error: unknown) => error instanceof Error && openOutcomes.has(error);

/** The first attempt, whose answer was lost, may have taken away the right to the second. */
const hasLostRight = (error: unknown) =>
  CombinedGraphQLErrors.is(error) &&
  error.extensions?.isRepeated === true &&
  (isAccessRefused(error) || isMissing(error));

/** The failed field from the error's path, or the mutation's root field for a network error. */
function failingField(error: Error, mutation: DocumentNode) {
  const path = CombinedGraphQLErrors.is(error) ? error.errors[0]?.path : undefined;
  const [field] = getMainDefinition(mutation).selectionSet.selections;
  return String(path?.[0] ?? (field?.kind === Kind.FIELD ? field.name.value : ''));
}

/**
 * Suppresses a failed mutation's error toast, and the notice about a failed query. Call it first in
 * the `catch` that shows the error in another way, or pass it to `.catch` for background work that
 * the member did not request.
 */
export function markHandled(error: unknown) {
  if (error instanceof Error) handledErrors.add(error);
  forgetFailure(error);
}

function reasonOf(error: Error) {
  if (error instanceof PhraseError) return error;
  return isOutcomeOpen(error) ? new PhraseError('answer_lost') : refusalReason(error);
}

interface Request {
  mutation: DocumentNode;
  isOptimistic: boolean;
  /** If its answer is lost, the client can neither send it again nor find out what became of it. */
  isSentOnce?: boolean;
}

/**
 * Reports a mutation's failure to the listeners. Returns the same promise: it still rejects, but
 * ignoring it causes no unhandled rejection.
 */
export function reportingFailure<Result>(
  request: Promise<Result>,
  { mutation, isOptimistic, isSentOnce = false }: Request,
) {
  const session = getSessionKey();
  request.catch((error: Error) => {
    mutationErrors.add(error);
    const isKnown = isServerRejection(error) || error instanceof PhraseError || wasAnswered(error);
    if ((isSentOnce && !isKnown) || hasLostRight(error)) openOutcomes.add(error);
    // Wait a task, so that the rejection reaches the callers and they can call `markHandled`.
    setTimeout(() => {
      // Signing out cancels pending mutations, which is no failure to report.
      if (handledErrors.has(error) || getSessionKey() !== session) return;
      // Messages that fail together share their error.
      handledErrors.add(error);
      const failure = {
        field: failingField(error, mutation),
        wasReverted: isOptimistic,
        isRefused: isAccessRefused(error),
        isMissing: isMissing(error),
        reason: reasonOf(error),
      };
      for (const listener of listeners) listener(failure);
    });
  });
  return request;
}

/**
 * Calls `listener` for each failed mutation that no caller has handled. While it is subscribed, an
 * async event handler that stops at a failed mutation is not logged as an unhandled rejection.
 */
export function onMutationFailure(listener: (failure: MutationFailure) => void) {
  const ignoreReported = (event: PromiseRejectionEvent) => {
    if (mutationErrors.has(event.reason)) event.preventDefault();
  };
  listeners.add(listener);
  window.addEventListener('unhandledrejection', ignoreReported);
  return () => {
    listeners.delete(listener);
    window.removeEventListener('unhandledrejection', ignoreReported);
  };
}
