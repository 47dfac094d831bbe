import type { SvgIcon } from 'app/_components/Icon/svgIcon';

export const CollectionLinkType = { room: 'room', link: 'link' } as const;
export type CollectionLinkType = keyof typeof CollectionLinkType;

/** An item of a collection, with the name, icon and URL of its menu link. */
export interface ResolvedItem {
  id: string;
  name: string;
  iconUrl?: string | null;
  svgIcon: SvgIcon | null;
  href?: string;
  linkType: CollectionLinkType;
}
