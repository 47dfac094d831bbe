/*
 * Follows a failed mutation from reportingFailure to its listeners: whether it is reported,
 * whether its outcome counts as open, and which errors give the member a reason. The errors are
 * made here, without a client or server. The last test instead searches the app's source text for
 * code that sends mutations another way.
 */
import { gql } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { HttpError } from 'lib/http';
import { expect, onTestFinished, test, vi } from 'vitest';
import { refusalReason } from './isServerRejection';
import {
  isOutcomeOpen,
  markHandled,
  onMutationFailure,
  reportingFailure,
} from './mutationFailures';

const mutation = gql`
  mutation JoinRoom {
    joinRoom
  }
`;
const join = () =>
  reportingFailure(Promise.reject(new Error('No')), { mutation, isOptimistic: false });
/**
 * The rejection passes through a second promise but carries the same error object. It is the
 * object that markHandled remembers, so a mark made further up counts too.
 */
const joinIndirectly = async () => void (await join());

test.each([
  ['ignores the promise', () => void join(), 1],
  ['swallows the rejection', () => join().catch(() => {}), 1],
  ['handles it', () => join().catch(markHandled), 0],
  ['handles it further up', () => joinIndirectly().catch(markHandled), 0],
])('reports of a failure whose caller %s', async (_, call, reports) => {
  // The report waits in a setTimeout. Running the fake timers asynchronously lets the rejection
  // reach the caller's catch first, so markHandled comes before the check.
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const report = vi.fn();
  onTestFinished(onMutationFailure(report));
  void call();
  await vi.runAllTimersAsync();
  expect(report).toHaveBeenCalledTimes(reports);
});

test.each([
  ['a refusal', 'BAD_USER_INPUT', ['createChatRoom'], 'A chat needs a name'],
  ['a malformed request', 'BAD_USER_INPUT', undefined, undefined],
  ['an internal error', 'INTERNAL_SERVER_ERROR', ['createChatRoom'], undefined],
])('the member is told the reason of a refusal only: %s', (_, code, path, reason) => {
  const error = { message: 'A chat needs a name', path, extensions: { code } };
  expect(refusalReason(new CombinedGraphQLErrors({ errors: [error] }))).toBe(reason);
});

const refused = { errors: [{ message: 'Full', path: ['joinRoom'] }] };
const denied = [{ message: 'Owners only', extensions: { code: 'FORBIDDEN' } }];
/**
 * This case has isSentOnce false, so only the isRepeated mark can make its outcome open.
 */
const deniedAgain = { errors: denied, extensions: { isRepeated: true } };

test.each([
  ['a lost answer', new TypeError('Failed to fetch'), true, true],
  ['one that is looked for', new TypeError('Failed to fetch'), false, false],
  ['a refusal', new CombinedGraphQLErrors(refused), true, false],
  [
    'a right that the first attempt may have ended',
    new CombinedGraphQLErrors(deniedAgain),
    false,
    true,
  ],
  ['a refused request', new HttpError('Request failed', 403), true, false],
])('whether a request may have worked all the same: %s', async (_, error, isSentOnce, isOpen) => {
  const details = { mutation, isOptimistic: false, isSentOnce };
  // reportingFailure attaches its own catch before the caller's, so the outcome is recorded by the
  // time this await ends.
  await reportingFailure(Promise.reject(error), details).catch(markHandled);
  expect(isOutcomeOpen(error)).toBe(isOpen);
});

test('no mutation bypasses the two hooks that report failures', () => {
  const sources = import.meta.glob<string>(['/app/**/*.{ts,tsx}', '!**/*.test*'], {
    query: '?raw',
    import: 'default',
    eager: true,
  });
  // A name matches only with a bracket right after it, so importing useMutation does not count,
  // nor does calling a mutate function taken out of its object.
  const senders = Object.entries(sources).filter(([, code]) =>
    /\buseMutation[<(]|\.mutate[<(]/.test(code),
  );
  expect(senders.map(([path]) => path)).toEqual([
    '/app/vantor/hooks/shared/useAction.ts',
    '/app/vantor/polyfill/useMutationWithOptimisticResponse.ts',
  ]);
});
