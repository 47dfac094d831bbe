/*
 * Checks what the persistor leaves in local storage: when a change is saved, and which data is
 * kept out.
 */
import { gql } from '@apollo/client';
import { expect, test, vi } from 'vitest';
import { createPersistor, ObservableCache } from './persistor';

test('a resumed persistor saves the cache for the next page load', async () => {
  vi.useFakeTimers();
  const query = gql`{ version }`;
  const cache = new ObservableCache();
  const persistor = createPersistor(cache);
  // Plays the next page load: running the timers fires a pending save, which writes to storage
  // synchronously, and a new cache then restores from there.
  const readNext = async () => {
    vi.runAllTimers();
    const next = new ObservableCache();
    await createPersistor(next).restore();
    return next.readQuery({ query });
  };

  cache.writeQuery({ query, data: { version: 1 } });
  expect(await readNext()).toBeNull();
  persistor.resume();
  cache.writeQuery({ query, data: { version: 2 } });
  expect(await readNext()).toEqual({ version: 2 });
  // Pausing removes `onChange`, so version 3 schedules no save and version 2 stays stored.
  persistor.pause();
  cache.writeQuery({ query, data: { version: 3 } });
  expect(await readNext()).toEqual({ version: 2 });
  await persistor.purge();
  expect(await readNext()).toBeNull();
  vi.useRealTimers();
});

test('secrets are left out of the saved cache', async () => {
  const cache = new ObservableCache();
  // The filter tests record ids and the root query's keys, not the fields inside a record, so the
  // password disappears only along with its whole record.
  cache.writeQuery({
    query: gql`{ me { id name } getMiniApps { id password } }`,
    data: {
      me: { __typename: 'User', id: 1, name: 'Jun' },
      getMiniApps: [{ __typename: 'App', id: 1, password: 'heather' }],
    },
  });
  cache.write({
    dataId: 'ROOT_MUTATION',
    query: gql`mutation { setPassword(password: "heather") }`,
    result: { setPassword: true },
  });
  await createPersistor(cache).persist();
  const saved = localStorage.getItem('graphql-cache');
  expect(saved).toContain('Jun');
  expect(saved).not.toContain('heather');
});
