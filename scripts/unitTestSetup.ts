import { afterEach } from 'vitest';

// Only for tests that run in jsdom.
if (typeof document !== 'undefined') {
  const { cleanup, configure } = await import('@testing-library/react');
  // Mounted components keep their timers, and one that fires after jsdom's teardown fails the run.
  afterEach(cleanup);
  // Generous for busy machines; passing tests don't wait this long.
  configure({ asyncUtilTimeout: 10_000 });

  // jsdom has no layout, so nothing ever resizes.
  globalThis.ResizeObserver = class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
  // No media query matches, which is a desktop in light mode.
  globalThis.matchMedia = (media) =>
    Object.assign(new EventTarget(), {
      media,
      matches: false,
      onchange: null,
      addListener() {},
      removeListener() {},
    });
}
