import { T7 } from 'lib/styling';
import { withUpdatePluginSettingsWrapper } from './withUpdatePluginSettingsWrapper';

/** For types without options of their own: only the visibility and the label can be edited. */
export const DefaultPluginSettings = withUpdatePluginSettingsWrapper(() => <T7>[WIP]</T7>);
