import { cleanup, configure } from '@testing-library/react';
import { afterEach, vi } from 'vitest';

// Generous for busy machines; passing tests don't wait this long.
configure({ asyncUtilTimeout: 45_000 });

// jsdom has no layout, so nothing ever resizes.
globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
// For the same reason, everything counts as being on screen.
globalThis.IntersectionObserver = class extends EventTarget implements IntersectionObserver {
  readonly root = null;
  readonly rootMargin = '';
  readonly scrollMargin = '';
  readonly thresholds = [];
  constructor(private readonly report: IntersectionObserverCallback) {
    super();
  }
  observe(target: Element) {
    this.report([{ target, isIntersecting: true } as IntersectionObserverEntry], this);
  }
  unobserve() {}
  disconnect() {}
  takeRecords = () => [];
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

// Whoever has typed something has also pressed a key.
Object.assign(navigator, { userActivation: { hasBeenActive: true } });

// The files that a worker runs share its page and its loaded modules. Each test leaves both as it
// found them: signed out, at the first screen, with nothing stored, mounted or pending.
afterEach(async () => {
  cleanup();
  vi.useRealTimers();
  // What is still loading when a file ends would fail in the next ones too.
  await vi.dynamicImportSettled();
  // Imported only now, so that a test file can replace these modules.
  const { clearAllAuthCookies } = await import('lib/session/keys');
  const { sessionChanged } = await import('app/_helpers/auth/sessionChanged');
  const { setPageLocale } = await import('lib/phrases');
  const { en } = await import('lib/phrases/en');
  setPageLocale('en', en);
  clearAllAuthCookies();
  await sessionChanged(null);
  window.fakeBridge?.remove();
  delete window.OSTEL?.appSettings;
  localStorage.clear();
  sessionStorage.clear();
  document.body.replaceChildren();
  // The live region, see `announce`.
  document.body.nextElementSibling?.remove();
  window.history.replaceState(null, '', '/');
});
