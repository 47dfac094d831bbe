/** The media query below which dashboards give up their wide side padding. */
export const NARROW_DASHBOARD = '(max-width: 1340px)';
