export const HomePageComponentType = {
  banner: 'banner',
  builderContent: 'builderContent',
  richTextContent: 'richTextContent',
  featuredPosts: 'featuredPosts',
  sidebarLinks: 'sidebarLinks',
} as const;
export type HomePageComponentType = keyof typeof HomePageComponentType;

export const isComponentType = (type: string): type is HomePageComponentType =>
  Object.hasOwn(HomePageComponentType, type);
