import { useLayoutEffect } from 'react';

let mounted = 0;

export function showPageSpinner(visible: boolean) {
  const container = document.getElementById('global-loader-container');
  if (container) container.style.opacity = visible ? '1' : '0';
}

/** Shows the HTML page's static spinner while mounted. Renders nothing itself. */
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
