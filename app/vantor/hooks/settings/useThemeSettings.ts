import { useSettings } from 'lib/ui';

/** The organisation's theme as it is displayed, which may be a preview. */
export const useThemeSettings = () => useSettings().settings.theme;
