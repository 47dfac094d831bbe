import { readDocument } from 'lib/settings/acceptSettings';
import { requestDocument } from 'lib/settings/settingsDocument';

/** Fetches an organisation's settings without applying them to the app. */
export const fetchNewsletterSettings = async (apiBaseUrl = '') =>
  readDocument(await requestDocument(apiBaseUrl));
