/**
 * The home page's headings and loading text for apps.
 */
export const homePage = {
  featured: 'Featured',
  view_all: 'View all',
  loading_apps: 'Loading…',
};
