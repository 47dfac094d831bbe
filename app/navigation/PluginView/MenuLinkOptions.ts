import type { LinkParameter } from 'app/_helpers/pluginLinkUtils';

/** Where a link's page opens: a window of its own, a frame in the main area, or one over the whole client. */
export const ScreenType = { external: 'external', wide: 'wide', modal: 'modal' } as const;
export type ScreenType = keyof typeof ScreenType;

/** The settings of a link in the menu. */
export interface MenuLinkOptions {
  /** The link's address inside the client. */
  routeAlias: string;
  /** False for a link that leads to a screen of the client. */
  isExternalLink: boolean;
  /** Keeps the link out of the phone app. */
  desktopOnly: boolean;
  url: string;
  /** Takes `mobileUrl` inside the phone app. */
  hasCustomMobileUrl: boolean;
  mobileUrl: string;
  sendSession: boolean;
  includeSessionKey: boolean;
  params: LinkParameter[];
  deepLink: boolean;
  title: string;
  screenType: ScreenType;
  /** The address answers with a form that signs the member on to the page. */
  isSSOLink: boolean;
  /** That form's method: "POST" or empty. */
  submitType: string;
  /** Takes the address from a field of the member's own profile. */
  isLinkInUserProfile: boolean;
  profileFieldName: string;
}

/** A link as its screens get it. */
export interface LinkViewProps {
  options: Partial<MenuLinkOptions>;
  /** What the link opens; empty when only the member's profile tells. */
  address: string;
}
