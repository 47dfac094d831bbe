/**
 * Headings and the loading text for apps on the home page.
 */
export const homePage = {
  featured: 'Hervorgehoben',
  view_all: 'Alle anzeigen',
  loading_apps: 'Wird geladen …',
};
