/**
 * Labels for creating a newsletter, changing its settings and saving it.
 */
export const newsletters = {
  add_newsletter: 'Add a newsletter',
  create_newsletter: 'Create a newsletter',
  newsletter_settings: 'Newsletter settings',
  save_newsletter: 'Save newsletter',
};
