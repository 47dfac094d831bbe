import { FailureBoundary } from 'app/_components/FailureBoundary';
import { revealInOrder } from 'app/_components/revealInOrder';
import { withStyledBorderAndBackground } from 'app/_views/HomeView/withStyledBorderAndBackground';
import { useHomePagePlugin } from 'app/vantor/hooks/plugins/kinds/useHomePagePlugin';
import type { HomePageBlockProps } from 'app/vantor/hooks/plugins/query/HomePageOptions';
import { styled } from 'lib/styling';
import type { ComponentType } from 'react';
import { type HomePageComponentType, isComponentType } from '../HomePageComponentType';
import { BuilderContent } from './contentTypes/BuilderContent';
import { FeaturedPostListPreview } from './contentTypes/FeaturedPostListPreview';
import { HomePageBanner } from './contentTypes/HomePageBanner';
import { RichTextContent } from './contentTypes/RichTextContent';
import { SidebarLinks } from './contentTypes/SidebarLinks';

const componentTypeMap: Record<HomePageComponentType, ComponentType<HomePageBlockProps>> = {
  banner: HomePageBanner,
  builderContent: BuilderContent,
  featuredPosts: FeaturedPostListPreview,
  richTextContent: RichTextContent,
  sidebarLinks: SidebarLinks,
};

const useHomePageOptions = () => useHomePagePlugin().data[0]?.typeSpecificProps;

function PlainHomePage() {
  const blocks = useHomePageOptions()?.content ?? [];
  return (
    <Blocks>
      {blocks.map(({ id, type, props }) => {
        if (!isComponentType(type)) return null;
        const View = componentTypeMap[type];
        return (
          <FailureBoundary key={id}>
            <View {...props} />
          </FailureBoundary>
        );
      })}
    </Blocks>
  );
}

const HomePageWithBackground = withStyledBorderAndBackground(PlainHomePage);

/** The home page that administrators have built from blocks. */
export default function HomePage() {
  const background = useHomePageOptions()?.background;
  return background ? <HomePageWithBackground color={background.color} /> : <PlainHomePage />;
}

const Blocks = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 1rem;
  padding-bottom: 1rem;
  ${revealInOrder}
`;
