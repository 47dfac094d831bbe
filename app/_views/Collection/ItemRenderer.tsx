import { MasonryGrid } from '@egjs/react-grid';
import type { ResolvedItem } from 'app/_components/Collection/ResolvedItem';
import { Link, Room } from 'app/_components/Collection/tiles';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { styled } from 'lib/styling';

const itemTypeMap = { room: Room, link: Link };

/** The observers lay the tiles out again when one grows, as when its folders arrive. */
const masonryOptions = {
  align: 'center',
  gap: 16,
  useResizeObserver: true,
  observeChildren: true,
  resizeDebounce: 0,
} as const;

/** A collection's tiles in a masonry grid. */
export const ItemRenderer = ({ items }: { items: ResolvedItem[] }) => (
  <Area>
    {items.length === 0 ? (
      <NoItemsInList />
    ) : (
      <MasonryGrid tag="ul" {...masonryOptions}>
        {items.map((item) => {
          const Tile = itemTypeMap[item.linkType];
          return <Tile key={item.id} {...item} />;
        })}
      </MasonryGrid>
    )}
  </Area>
);

const Area = styled.div`
  padding: 1rem 0.5rem;
  > ul {
    margin: 0;
    padding: 0;
    list-style: none;
  }
`;
