import { Translate } from 'app/_translate';
import type { AppLinkEntry } from 'app/vantor/hooks/plugins/query/usePersonalHomefeedApps';
import { styled, T5 } from 'lib/styling';
import { Fragment, type ReactNode } from 'react';
import { keyOf } from './appLinkEntries';
import { tileLayout } from './tile';

interface AppStripProps {
  /** The links of each plugin. */
  lists: AppLinkEntry[][];
  /** Without it, the strip only takes the tiles' space, so that the feed doesn't move later. */
  renderTiles?: (links: AppLinkEntry[]) => ReactNode;
}

/** The layout of the app tiles above the home feed. */
export const AppStrip = ({ lists, renderTiles }: AppStripProps) => (
  <>
    {lists.map((links, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the order of the plugins is fixed
      <Fragment key={index}>
        <Heading as="h2">
          <Translate id="my_apps" />
        </Heading>
        <Tiles>
          {renderTiles?.(links) ?? links.map((link) => <EmptyTile key={keyOf(link)} />)}
        </Tiles>
      </Fragment>
    ))}
    <Heading as="h2">
      <Translate id="feed" />
    </Heading>
  </>
);

const Heading = styled(T5)`
  display: block;
  margin: 0.5rem 0;
  font-weight: bold;
`;

const Tiles = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: space-evenly;
`;

const EmptyTile = styled.div`
  ${tileLayout}
`;
