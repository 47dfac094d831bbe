import { afterEach } from 'vitest';

// Only for tests that have a browser's stand-in.
if (typeof document !== 'undefined') {
  const { cleanup, configure } = await import('@testing-library/react');
  // What stays drawn keeps its timers, and one that fires after the stand-in is gone fails the run.
  afterEach(cleanup);
  // Long enough for a busy machine: a test that passes does not wait for it.
  configure({ asyncUtilTimeout: 10_000 });

  // The stand-in has no layout, so nothing ever changes its size.
  globalThis.ResizeObserver = class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
}
