import { Sortable } from 'app/_components/Sortable/Sortable';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled } from 'lib/styling';
import { type ComponentType, useRef } from 'react';
import { FeaturedPostListPreview } from '../HomePage/contentTypes/FeaturedPostListPreview';
import { HomePageBanner } from '../HomePage/contentTypes/HomePageBanner';
import { type HomePageComponentType, isComponentType } from '../HomePageComponentType';
import { AddComponentButton } from './AddComponentButton';
import { labelOf } from './blockLabels';
import { BuilderContent } from './contentTypes/BuilderContent';
import { RichTextContent } from './contentTypes/RichTextContent';
import { SidebarLinks } from './contentTypes/SidebarLinks';
import { useBlocks } from './useBlocks';
import {
  type BlockEditorProps,
  type BlockFrameProps,
  withBuildComponentWrapper,
} from './withBuildComponentWrapper';

/** Inert, because opening a post would leave the form. */
const FeaturedPosts = ({ maxCount }: BlockEditorProps) => (
  <div inert>
    <FeaturedPostListPreview maxCount={maxCount || undefined} />
  </div>
);

const componentTypeMap: Record<HomePageComponentType, ComponentType<BlockFrameProps>> = {
  banner: withBuildComponentWrapper(HomePageBanner),
  builderContent: withBuildComponentWrapper(BuilderContent),
  featuredPosts: withBuildComponentWrapper(FeaturedPosts),
  richTextContent: withBuildComponentWrapper(RichTextContent),
  sidebarLinks: withBuildComponentWrapper(SidebarLinks),
};

/** The page's blocks, to add, sort, edit and remove. */
export function CustomHomePageEditor() {
  const { blocks, updateBlocks } = useBlocks();
  const { translate } = useTranslation();
  const addButton = useRef<HTMLButtonElement>(null);
  const nameOf = ({ type }: { type: string }) => translate(labelOf(type));

  function remove(id: string) {
    updateBlocks((latest) => latest.filter((block) => block.id !== id));
    addButton.current?.focus({ preventScroll: true });
  }

  return (
    <Column>
      <Sortable items={blocks} getLabel={nameOf} onSort={(sorted) => updateBlocks(() => sorted)}>
        {({ id, type, props }, sortable) => {
          const name = nameOf({ type });
          if (!isComponentType(type)) {
            // Others can be dropped here; the hidden handle keeps it from being dragged itself.
            return (
              <div ref={sortable.ref}>
                <span hidden ref={sortable.handleRef} />
                {name}
              </div>
            );
          }
          const Block = componentTypeMap[type];
          return (
            <Block
              block={{ ...props, blockId: id }}
              name={name}
              sortable={sortable}
              onRemove={() => remove(id)}
            />
          );
        }}
      </Sortable>
      <AddComponentButton ref={addButton} />
    </Column>
  );
}

const Column = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.5rem;
  width: 100%;
  max-width: 50rem;
  margin: 0 auto;
`;
