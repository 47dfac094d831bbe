/*
 * Places a resizable list beside the details pane. The list's width is read from local storage and
 * written back when a resize ends, while flexbox gives the details what remains.
 */
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { ResizableBox, RightHandle } from '../ResizableBox';
import type { SplitPaneProps } from './SplitPane';

/**
 * These limits apply to resizing, but the maximum width in List can make the list narrower. With a
 * root font size of 16px, 21rem is 336px, so in a row of 800px the list gets at most 464px, even
 * if 600 is stored.
 */
const MIN_LEFT_WIDTH = 352;
const MAX_LEFT_WIDTH = 600;
const DEFAULT_LIST_PANEL_WIDTH = 400;

/** The list keeps the width that the member gave it; the details take the rest. */
export function DesktopSplitPane({ listComponent, detailsComponent }: SplitPaneProps) {
  const [listWidth, setListWidth] = useLocalStorage(
    LocalStorageKey.listPaneDesktopWidth,
    DEFAULT_LIST_PANEL_WIDTH,
  );
  const label = useTranslate({ id: 'resize_list' });
  return (
    <Row>
      <List>
        <ResizableBox
          edge="east"
          width={listWidth}
          minWidth={MIN_LEFT_WIDTH}
          maxWidth={MAX_LEFT_WIDTH}
          handle={<RightHandle />}
          label={label}
          onResizeEnd={setListWidth}
        >
          {listComponent}
        </ResizableBox>
      </List>
      <Details>{detailsComponent}</Details>
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  width: 100%;
  height: 100%;
`;

/** Capped so that the details pane stays wide enough for a post in a narrow window. */
const List = styled.div`
  position: relative;
  z-index: 1;
  flex: none;
  max-width: calc(100% - 21rem);
  background: ${({ theme }) => theme.color.neutral[50]};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

/**
 * Sized to the window below the header, so the details scroll on their own and the list stays in
 * place. The zero minimum width lets wide content shrink instead of stretching the row, and
 * border-box keeps the padding within the height.
 */
const Details = styled.div`
  flex: 1;
  box-sizing: border-box;
  min-width: 0;
  height: calc(100vh - ${({ theme }) => theme.dimensions.headerHeight});
  padding: 0.5rem;
  overflow-y: auto;
  background: ${({ theme }) => theme.color.neutral[200]};
`;
