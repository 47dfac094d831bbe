import { lazy } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import type { ComponentType } from 'react';
import type { PluginSettingsProps } from './withUpdatePluginSettingsWrapper';

type SettingsForm = ComponentType<PluginSettingsProps> | null;

/**
 * The settings form of each plugin type: `lazy(() => import(…))` of a module whose default export
 * is wrapped in `withUpdatePluginSettingsWrapper`. Without one, administrators can't create a
 * plugin of that type. The server may also know types that we don't.
 */
export const pluginTypeToPluginSettingsMaps: Record<PluginType, SettingsForm> &
  Record<string, SettingsForm> = {
  // Framed pages and links
  [PluginType.HomeScreen]: lazy(() => import('../FramedHome/HomeScreenSettings')),
  [PluginType.MainPane]: lazy(() => import('../FramedHome/MainPaneSettings')),
  [PluginType.MenuLink]: lazy(() => import('../MenuLink/MenuLinkSettings')),

  // The built home page
  [PluginType.HomePage]: lazy(() => import('../HomePage/HomePageSettings/HomePageSettings')),

  // Additions to the app's screens
  [PluginType.HomeFeedApps]: lazy(() => import('../HomeFeedApps/HomeFeedAppsSettings')),
  [PluginType.HomeBlurb]: lazy(() => import('../HomeBlurb/HomeBlurbSettings')),
  [PluginType.SearchBlurb]: lazy(() => import('../SearchBlurb/SearchBlurbSettings')),
  [PluginType.AlternateSearchLink]: lazy(
    () => import('../AlternateSearchLink/AlternateSearchLinkSettings'),
  ),
  [PluginType.HeaderLeftLogo]: lazy(() => import('../HeaderLeftLogo/HeaderLeftLogoSettings')),
  [PluginType.KeywordSearch]: lazy(() => import('../KeywordSearch/KeywordSearchSettings')),
  [PluginType.TermsAndConditions]: lazy(
    () => import('../TermsAndConditions/TermsAndConditionsSettings'),
  ),
  [PluginType.CalendarDefaultView]: lazy(
    () => import('../CalendarDefaultView/CalendarDefaultViewSettings'),
  ),
  [PluginType.LargeSchedulePostButton]: lazy(
    () => import('../LargeSchedulePostButton/LargeSchedulePostButtonSettings'),
  ),

  // Scripts, exports and icons
  [PluginType.InjectableScript]: lazy(() => import('../InjectableScript/InjectableScriptSettings')),
  [PluginType.RouteLinkRoomMemberExport]: lazy(
    () => import('../RouteLinkRoomMemberExport/RouteLinkRoomMemberExportSettings'),
  ),
  [PluginType.CustomLikeIcon]: lazy(() => import('../CustomLikeIcon/CustomLikeIconSettings')),

  // Actions on a post
  [PluginType.PostPrinter]: lazy(() => import('../PostPrinter/PostPrinterSettings')),
  [PluginType.WhoViewedDownloader]: lazy(
    () => import('../WhoViewedDownloader/WhoViewedDownloaderSetting'),
  ),
  [PluginType.PostLanguageTranslator]: lazy(
    () => import('../PostLanguageTranslator/PostLanguageTranslatorSettings'),
  ),
  [PluginType.SpecializedExtraAcknowledge]: lazy(
    () => import('../SpecializedExtraAcknowledge/SpecializedExtraAcknowledgeSettings'),
  ),
  [PluginType.UGCReporting]: lazy(() => import('../UGCReporting/UGCReportingSettings')),

  // These can't be created here
  [PluginType.AdminOnlyEditPermissions]: null,
  [PluginType.MemberListExport]: null,
  [PluginType.PostShareButton]: null,
  [PluginType.RoomDescriptionLinks]: null,
  [PluginType.SalesBoost]: null,
  [PluginType.ShowApproval]: null,
};
