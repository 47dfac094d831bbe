import { secondsNow } from '../clock';
import type { Engine } from '../engine';
import type { MiniApp } from '../store/miniApps';
import { offerApp } from './offerApp';

/** The only keys that the pretend cloud knows. */
export const CLOUD_KEYS = { access: 'AKIADEMO', secret: 'heather-and-thistle' };
export const DOMAINS = ['apps.tarn-thistle.com', 'labs.tarn-thistle.com'];

/** What creating an app consists of, one step a second. */
export const STEPS = ['Queued', 'Creating the repository', 'Building the container'];
const CREATED = 'Ready to deploy';
const DEPLOYING = 'Deploying';

/** The cloud has no room for more containers of one app. */
const CAPACITY = 10;

const MS = 1000;

export function report(app: MiniApp, status: string, event: string, now = secondsNow()): void {
  const time = new Date(now * MS).toISOString().replace('.000', '');
  Object.assign(app, { status, lastEvent: `[${time}] ${event}`, updatedTimestamp: now });
}

export function deploy(app: MiniApp, count: number): void {
  app.desiredCount = count;
  report(app, DEPLOYING, `${count} containers requested`);
}

/** Takes creations and deployments further, by one step for each second since the last one. */
export function advanceMiniApps({ store, events }: Engine, now: number): void {
  for (const app of store.miniApps.all()) {
    if (app.updatedTimestamp >= now) continue;
    if (app.stepsDone < STEPS.length) {
      app.stepsDone = Math.min(STEPS.length, app.stepsDone + now - app.updatedTimestamp);
      app.status = STEPS[app.stepsDone] ?? CREATED;
      app.updatedTimestamp = now;
    } else if (app.status === DEPLOYING && app.desiredCount > CAPACITY) {
      report(app, 'Deployment failed', 'No capacity left for so many containers', now);
    } else if (app.status === DEPLOYING) {
      app.runningCount = app.desiredCount;
      report(app, 'Running', 'All containers are running', now);
      offerApp({ store, publish: events.publish.bind(events) }, app);
    }
  }
}
