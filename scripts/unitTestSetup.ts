import { afterEach } from 'vitest';

// Only for tests that have a browser's stand-in.
if (typeof document !== 'undefined') {
  // What stays drawn keeps its timers, and one that fires after the stand-in is gone fails the run.
  const { cleanup } = await import('@testing-library/react');
  afterEach(cleanup);

  // The stand-in has no layout, so nothing ever changes its size.
  globalThis.ResizeObserver = class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
}
