import { useLayoutEffect } from 'react';

let mounted = 0;

function showPageSpinner(visible: boolean) {
  const container = document.getElementById('global-loader-container');
  if (container) container.style.opacity = visible ? '1' : '0';
}

/** Keeps the page's own spinner up while it is mounted; draws nothing itself. */
export function GlobalLoader() {
  useLayoutEffect(() => {
    mounted += 1;
    showPageSpinner(true);
    return () => {
      mounted -= 1;
      if (mounted === 0) showPageSpinner(false);
    };
  }, []);
  return null;
}
