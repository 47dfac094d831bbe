/** Entry point for the settings, the button and the error components. */

export { Button } from './components/Button';
export { ErrorBanner, ErrorBannerType } from './components/ErrorBanner';
export { ErrorBoundary } from './components/ErrorBoundary';
export { ErrorPage } from './components/ErrorPage';
export { useAppSettings, useSettings } from './settings/SettingsContext';
export { withSettingsProvider } from './settings/SettingsProvider';
export { StaticSettingsProvider } from './settings/StaticSettingsProvider';
