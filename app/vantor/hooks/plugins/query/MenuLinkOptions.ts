import type { LinkParameter } from 'app/_helpers/pluginLinkUtils';

/** Where a link opens: in a new window, an iframe in the main area, or a full-screen iframe. */
export const ScreenType = { external: 'external', wide: 'wide', modal: 'modal' } as const;
export type ScreenType = keyof typeof ScreenType;

/** The settings of a link in the menu. */
export interface MenuLinkOptions {
  iconUrl: string | null;
  /** Wins over `iconUrl`. */
  svgIcon: { name: string | null } | null;
  /** The name of a designed icon, as older links store it. */
  iconName: string | null;
  /** The link's path inside the app. */
  routeAlias: string;
  /** False for a link that leads to a screen of the client. */
  isExternalLink: boolean;
  /** Keeps the link out of the phone app. */
  desktopOnly: boolean;
  url: string;
  /** Use `mobileUrl` in the phone app. */
  hasCustomMobileUrl: boolean;
  mobileUrl: string;
  sendSession: boolean;
  includeSessionKey: boolean;
  params: LinkParameter[];
  deepLink: boolean;
  title: string;
  screenType: ScreenType;
  /** The URL responds with a single sign-on form for the target page. */
  isSSOLink: boolean;
  /** That form's method: "POST" or empty. */
  submitType: string;
  /** Read the URL from a field of the member's profile. */
  isLinkInUserProfile: boolean;
  profileFieldName: string;
}
