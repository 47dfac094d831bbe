/*
 * Creates a cloud account and three apps at different stages. The first app is only added, the
 * other two also go through `deploy`, and the stock counter is then brought to the running state
 * and offered to its group.
 */
import { secondsNow } from '../clock';
import { DOMAINS, deploy, report, STEPS } from '../miniApps/cloud';
import { newMiniApp, newPassword } from '../miniApps/createApp';
import { offerApp } from '../miniApps/offerApp';
import type { Store } from '../store';

/** One cloud account, with an app that its group uses, one that isn't deployed and a failed one. */
export function seedMiniApps(store: Store): void {
  const now = secondsNow();
  const account = store.miniAppAccounts.add({
    name: 'Tarn & Thistle apps',
    domain: DOMAINS[0] ?? '',
    permissions: {
      manageAccount: { type: 'admin', value: 'super' },
      manageApps: { type: 'admin', value: 'app' },
    },
    createdTimestamp: now,
    updatedTimestamp: now,
  });
  // The list is empty if there is no such group, and the stock counter then belongs to none.
  const planners = store.groups.filter(({ name }) => name === 'Route planners');
  const ready = { accountId: account.id, stepsDone: STEPS.length, status: 'Ready to deploy' };

  store.miniApps.add(newMiniApp({ ...ready, name: 'Van checklist', type: 'zip_frontend' }));
  const tooLarge = store.miniApps.add(
    newMiniApp({ ...ready, name: 'Harvest forecast', type: 'php' }),
  );
  deploy(tooLarge, 40);
  const stock = store.miniApps.add(
    newMiniApp({
      ...ready,
      name: 'Stock counter',
      type: 'php',
      databasePassword: newPassword(),
      endpoint: '/stock-counter',
      groupIds: planners.map(({ id }) => id),
    }),
  );
  deploy(stock, 2);
  // Has to follow `deploy`, as it copies the desired count. The app is complete at once, without
  // waiting for containers to start.
  stock.runningCount = stock.desiredCount;
  report(stock, 'Running', 'All containers are running');
  // The `publish` given here does nothing, so offering the app during seeding announces nothing
  // through it.
  offerApp({ store, publish: () => undefined }, stock);
}
