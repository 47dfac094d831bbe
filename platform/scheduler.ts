import { secondsNow } from './clock';
import { advanceJobs } from './directory/jobs';
import type { Engine } from './engine';
import { followRules } from './groups/attributeRules';
import { followProfiles } from './members/attributeBadges';
import { advanceMiniApps } from './miniApps/cloud';
import { sendNewsletters } from './newsletters/sendNewsletters';
import { publishDuePosts } from './posts/schedule';
import { autoArchive } from './rooms/autoArchive';
import { finishProcessing } from './videos/processing';

const TICK_MS = 1000;

/** Does everything that happens on the platform by itself once it is due. */
export class Scheduler {
  private secondsAhead = 0;

  constructor(private readonly engine: Engine) {}

  /** Checks every second until the returned function is called. */
  start(): () => void {
    const timer = setInterval(() => this.tick(), TICK_MS).unref();
    return () => clearInterval(timer);
  }

  /** Moves this scheduler's clock forward, for tests. */
  advance(seconds: number): void {
    this.secondsAhead += seconds;
    this.tick();
  }

  reset(): void {
    this.secondsAhead = 0;
  }

  private tick(): void {
    const now = secondsNow() + this.secondsAhead;
    finishProcessing(this.engine, now);
    publishDuePosts(this.engine, now);
    autoArchive(this.engine, now);
    advanceJobs(this.engine, now);
    sendNewsletters(this.engine.store, now);
    advanceMiniApps(this.engine, now);
    followRules(this.engine);
    followProfiles(this.engine.store);
  }
}
