import {
  ApolloClient,
  ApolloLink,
  gql,
  InMemoryCache,
  type TypedDocumentNode,
} from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { failedQueriesLink } from 'app/vantor/client/failedQueries';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useShownFailure } from 'app/vantor/hooks/shared/useShownFailure';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { type Observable, of, Subject, switchMap, throwError } from 'rxjs';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { useUnshownFailures } from './useUnshownFailures';

const GET_FORM: TypedDocumentNode<{ form: string }, { id: number }> = gql`
  query GetForm($id: Int!) {
    form(id: $id)
  }
`;

type Response = Observable<ApolloLink.Result>;
const refusal = (code: string): Response =>
  of({ errors: [{ message: 'No', path: ['form'], extensions: { code } }] });
const offline: Response = throwError(() => new Error('Offline'));

beforeEach(() => {
  vi.useFakeTimers();
  return async () => {
    await sessionChanged(null);
    vi.useRealTimers();
  };
});
/** Long enough for a failure that nobody shows to be reported. */
const wait = () => act(() => vi.advanceTimersByTimeAsync(2000));

interface WidgetProps {
  id?: number;
  /** Whether it shows a failure itself. */
  shows?: boolean;
  hasDefault?: boolean;
}

function Widget({ id = 1, shows = false, hasDefault = false }: WidgetProps) {
  const { error } = useQuery(GET_FORM, { variables: { id }, context: { hasDefault } });
  useShownFailure(shows ? error : undefined);
  return null;
}

/** Names the reported queries, and retries them on a click. */
function Notice() {
  const { queryNames, retry } = useUnshownFailures();
  return (
    <button type="button" onClick={retry}>
      {queryNames}
    </button>
  );
}

/** Renders the widgets, whose requests all get `response`. */
function open(response: Response, ...widgets: WidgetProps[]) {
  const server = { response };
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([failedQueriesLink, new ApolloLink(() => server.response)]),
  });
  const screenWith = (shown: WidgetProps[]) => (
    <ApolloProvider client={client}>
      <Notice />
      {shown.map((props, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the widgets keep their places
        <Widget key={at} {...props} />
      ))}
    </ApolloProvider>
  );
  const { rerender, unmount } = render(screenWith(widgets));
  onTestFinished(unmount);
  return {
    server,
    client,
    show: (...shown: WidgetProps[]) => rerender(screenWith(shown)),
    reported: () => screen.getByRole('button').textContent,
  };
}

test.each([
  ['a network error', offline, [{}], 'GetForm'],
  ['a server error', refusal('INTERNAL_SERVER_ERROR'), [{}], 'GetForm'],
  ['a missing record', refusal('NOT_FOUND'), [{}], ''],
  ['a refused record', refusal('FORBIDDEN'), [{}], ''],
  ['a network error that is shown', offline, [{ shows: true }], ''],
  ['a server error that is shown', refusal('INTERNAL_SERVER_ERROR'), [{ shows: true }], ''],
  ['a failure that another widget shows', offline, [{}, { shows: true }], ''],
  ['other variables than the shown ones', offline, [{ id: 2 }, { shows: true }], 'GetForm'],
  ['a query with a default', offline, [{ hasDefault: true }], ''],
])('%s', async (_, response, widgets, expected) => {
  const { reported } = open(response, ...widgets);
  await wait();
  expect(reported()).toBe(expected);
});

test('a failure is reported once its message has gone, but not during a retry', async () => {
  const { server, client, show, reported } = open(offline, { shows: true });
  await wait();
  const answer = new Subject<Response>();
  server.response = answer.pipe(switchMap((response) => response));
  act(() => void client.refetchObservableQueries().catch(() => {}));
  show({});
  await wait();
  expect(reported()).toBe('');
  answer.next(offline);
  await wait();
  expect(reported()).toBe('GetForm');

  server.response = of({ data: { form: 'Event' } });
  fireEvent.click(screen.getByRole('button'));
  await wait();
  expect(reported()).toBe('');
});

test('a failure leaves with the hook that needed the data', async () => {
  const { show, reported } = open(offline, {});
  await wait();
  expect(reported()).toBe('GetForm');
  show();
  await wait();
  expect(reported()).toBe('');
});

test('a failure that its caller has handled is not reported', async () => {
  const { client, reported } = open(offline);
  const query = client.watchQuery({ query: GET_FORM, variables: { id: 1 } });
  const subscription = query.subscribe({});
  onTestFinished(() => subscription.unsubscribe());
  query.refetch().catch(markHandled);
  await wait();
  expect(reported()).toBe('');
});
