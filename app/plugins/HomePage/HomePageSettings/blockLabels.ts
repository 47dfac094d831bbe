import type { PhraseId } from 'app/_translate/PhraseId';
import { type HomePageComponentType, isComponentType } from '../HomePageComponentType';

const blockLabels: Record<HomePageComponentType, PhraseId> = {
  banner: 'home_page_banner',
  builderContent: 'home_page_builder',
  richTextContent: 'home_page_rich_text',
  featuredPosts: 'home_page_featured',
  sidebarLinks: 'home_page_links',
};

export const labelOf = (type: string) =>
  isComponentType(type) ? blockLabels[type] : 'home_page_unknown';
