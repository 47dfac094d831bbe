import { getMainDomain } from 'lib/session/mainDomain';
import { requestDocument } from 'lib/settings/settingsDocument';
import { buildThemeFromSettings } from 'lib/theme/theme';
import { useSettings } from 'lib/ui';

/** The organisation's theme as it is displayed, which may be a preview. */
export const useThemeSettings = () => useSettings().settings.theme;

/** The saved theme as the server has it now. */
export const fetchSavedTheme = async () =>
  buildThemeFromSettings(await requestDocument(getMainDomain()));
