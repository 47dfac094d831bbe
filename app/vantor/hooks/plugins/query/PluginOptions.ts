import type { HomePageOptions } from './HomePageOptions';
import type { InjectableScriptOptions } from './InjectableScriptOptions';
import type { MenuLinkOptions } from './MenuLinkOptions';
import type { PluginType } from './PluginType';
import type { PostScopeOptions } from './pluginForPost';
import type { AppLinkEntry } from './usePersonalHomefeedApps';

/** How keyword search results are rendered. */
export const KeywordSearchListItemType = { classic: 'classic', minimal: 'minimal' } as const;
export type KeywordSearchListItemType = keyof typeof KeywordSearchListItemType;

/** An outside page on the home screen. */
export interface FramedPageOptions {
  url: string;
  sendSession: boolean;
}

/** To read the options of another plugin type, add it here. */
interface OptionsByType {
  /** The user names of the editors. */
  [PluginType.AdminOnlyEditPermissions]: string[];
  [PluginType.AlternateSearchLink]: { linkText: string; linkUrl: string };
  [PluginType.CalendarDefaultView]: {
    viewType: 'month' | 'week' | 'day' | 'list';
    location: 'all' | 'main' | 'room';
    roomId: string;
  };
  [PluginType.HeaderLeftLogo]: { logoSrc: string; displayOnMobile: boolean };
  [PluginType.HomeBlurb]: { html: string };
  [PluginType.HomeFeedApps]: AppLinkEntry[];
  [PluginType.HomePage]: HomePageOptions;
  [PluginType.HomeScreen]: FramedPageOptions;
  [PluginType.KeywordSearch]: { listItemType: KeywordSearchListItemType };
  [PluginType.MainPane]: FramedPageOptions;
  [PluginType.MenuLink]: MenuLinkOptions;
  [PluginType.PostLanguageTranslator]: PostScopeOptions & {
    selectedLanguages: { value: string; label: string }[];
  };
  [PluginType.PostPrinter]: PostScopeOptions & { buttonLabel: string };
  [PluginType.SpecializedExtraAcknowledge]: PostScopeOptions;
  /** `modalLabel` is a phrase id. */
  [PluginType.WhoViewedDownloader]: { showOnPost: string; roomId: string; modalLabel: string };
  [PluginType.CustomLikeIcon]: { faIcon: string; visibility: '' | 'all' | 'room'; roomId: string };
  [PluginType.InjectableScript]: InjectableScriptOptions;
  [PluginType.PostShareButton]: { roomId: number };
  [PluginType.RoomDescriptionLinks]: { roomId: number; formId: number };
  [PluginType.ShowApproval]: { roomIds: number[]; formIds: number[] };
  [PluginType.SearchBlurb]: { html: string };
  [PluginType.TermsAndConditions]: { html: string };
}

/** The `typeSpecificProps` of a plugin type. Any of them may be missing. */
export type PluginOptions<Type extends PluginType> = Type extends keyof OptionsByType
  ? Partial<OptionsByType[Type]>
  : unknown;
