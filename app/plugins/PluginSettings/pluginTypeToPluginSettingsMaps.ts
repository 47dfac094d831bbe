import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import type { ComponentType } from 'react';
import { DefaultPluginSettings } from './DefaultPluginSettings';
import type { PluginSettingsProps } from './withUpdatePluginSettingsWrapper';

/**
 * The settings form of each plugin type that has one. An entry is `lazy(() => import(…))` of a
 * module whose default export is wrapped in `withUpdatePluginSettingsWrapper`.
 */
export const pluginTypeToPluginSettingsMaps: Partial<
  Record<string, ComponentType<PluginSettingsProps>>
> = {
  // Framed pages and links
  [PluginType.HomeScreen]: DefaultPluginSettings,
  [PluginType.MainPane]: DefaultPluginSettings,
  [PluginType.MenuLink]: DefaultPluginSettings,

  // The built home page
  [PluginType.HomePage]: DefaultPluginSettings,

  // Additions to the app's screens
  [PluginType.HomeFeedApps]: DefaultPluginSettings,
  [PluginType.HomeBlurb]: DefaultPluginSettings,
  [PluginType.SearchBlurb]: DefaultPluginSettings,
  [PluginType.AlternateSearchLink]: DefaultPluginSettings,
  [PluginType.HeaderLeftLogo]: DefaultPluginSettings,
  [PluginType.KeywordSearch]: DefaultPluginSettings,
  [PluginType.TermsAndConditions]: DefaultPluginSettings,
  [PluginType.CalendarDefaultView]: DefaultPluginSettings,
  [PluginType.LargeSchedulePostButton]: DefaultPluginSettings,

  // Scripts, exports and icons
  [PluginType.InjectableScript]: DefaultPluginSettings,
  [PluginType.RouteLinkRoomMemberExport]: DefaultPluginSettings,
  [PluginType.CustomLikeIcon]: DefaultPluginSettings,

  // Actions on a post
  [PluginType.PostPrinter]: DefaultPluginSettings,
  [PluginType.WhoViewedDownloader]: DefaultPluginSettings,
  [PluginType.PostLanguageTranslator]: DefaultPluginSettings,
  [PluginType.SpecializedExtraAcknowledge]: DefaultPluginSettings,
  [PluginType.UGCReporting]: DefaultPluginSettings,
};
