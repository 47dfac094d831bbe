import type { MenuLinkOptions } from 'app/vantor/hooks/plugins/query/MenuLinkOptions';

/** Props of the components that open a link. */
export interface LinkViewProps {
  options: Partial<MenuLinkOptions>;
  /** The URL to open; empty if it has to be read from the member's profile. */
  url: string;
}
