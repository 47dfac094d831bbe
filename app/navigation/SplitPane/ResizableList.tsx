import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import { ResizableBox, RightHandle } from '../ResizableBox';

const MIN_LEFT_WIDTH = 352;
const MAX_LEFT_WIDTH = 600;
const DEFAULT_LIST_PANEL_WIDTH = 400;

/** The list pane of a wide screen. Keeps the width that the member gave it. */
export function ResizableList({ children }: { children: ReactNode }) {
  const [listWidth, setListWidth] = useLocalStorage(
    LocalStorageKey.listPaneDesktopWidth,
    DEFAULT_LIST_PANEL_WIDTH,
  );
  const label = useTranslate({ id: 'resize_list' });
  return (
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
        {children}
      </ResizableBox>
    </List>
  );
}

/** Capped so that the details pane stays wide enough for a post in a narrow window. */
const List = styled.div`
  position: relative;
  z-index: 1;
  flex: none;
  max-width: calc(100% - 21rem);
  background: ${({ theme }) => theme.color.neutral[50]};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;
