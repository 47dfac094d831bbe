import { secondsNow } from '../clock';
import type { Actor } from '../context';
import type { Engine } from '../engine';
import type { SyncJobStatus } from '../generated/resolvers';
import { badInput } from '../guards';
import type { DirectorySync } from '../store/directorySync';
import { connect } from './connect';
import { syncMembers } from './syncMembers';

/** The states before the end, by the seconds since the start. */
const STAGES: SyncJobStatus[] = ['SUBMITTED', 'STARTING', 'RUNNING', 'RUNNING'];

export function startJob({ store, member }: Actor, sync: DirectorySync): void {
  if (store.syncJobs.has(sync.id)) throw badInput('This sync is already running');
  store.syncJobs.set(sync.id, { startedAt: secondsNow(), startedBy: member });
  sync.jobStatus = 'SUBMITTED';
}

/** Ends the sync's job, if one is running, before it has changed anything. */
export function stopJob({ store }: Actor, sync: DirectorySync): void {
  if (store.syncJobs.delete(sync.id)) sync.jobStatus = 'FAILED';
}

/** Moves the jobs on, and runs those that are due. */
export function advanceJobs({ store, events }: Engine, now: number): void {
  for (const [syncId, { startedAt, startedBy }] of store.syncJobs) {
    const sync = store.directorySyncs.get(syncId);
    const stage = STAGES[Math.max(0, now - startedAt)];
    if (sync && !sync.deleted && stage) {
      sync.jobStatus = stage;
      continue;
    }
    store.syncJobs.delete(syncId);
    if (!sync || sync.deleted) continue;
    const connection = connect(store, sync);
    sync.jobStatus = 'refusal' in connection ? 'FAILED' : 'SUCCEEDED';
    sync.lastActivity = secondsNow();
    if ('refusal' in connection) continue;
    const publish = events.publish.bind(events);
    syncMembers({ store, member: startedBy, publish }, sync, connection.users);
  }
}
