import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useTranslate } from 'app/_translate';
import type { ReactNode } from 'react';
import { RightHandle } from '../ResizableBox/handles';
import { ResizableBox } from '../ResizableBox/ResizableBox';

const MIN_LEFT_WIDTH = 352;
const MAX_LEFT_WIDTH = 600;
const DEFAULT_LIST_PANEL_WIDTH = 400;

interface ResizableListProps {
  isMobile: boolean;
  children: ReactNode;
}

/** The content of the list pane. On a wide screen it keeps the width that the member gave it. */
export function ResizableList({ isMobile, children }: ResizableListProps) {
  const [listWidth, setListWidth] = useLocalStorage(
    LocalStorageKey.listPaneDesktopWidth,
    DEFAULT_LIST_PANEL_WIDTH,
  );
  const label = useTranslate({ id: 'resize_list' });
  return (
    <ResizableBox
      edge="east"
      fullWidth={isMobile}
      width={listWidth}
      minWidth={MIN_LEFT_WIDTH}
      maxWidth={MAX_LEFT_WIDTH}
      handle={<RightHandle />}
      label={label}
      onResizeEnd={setListWidth}
    >
      {children}
    </ResizableBox>
  );
}
