/*
 * Wraps the editor in a box that can be resized at its right edge and remembers the width in local
 * storage when a drag ends.
 */
import PenwickEditor from 'app/_components/FormElements/PenwickEditor/PenwickEditor';
import type { PenwickEditorProps } from 'app/_components/FormElements/PenwickEditor/PenwickEditorProps';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useTranslate } from 'app/_translate';
import { RightHandle } from 'app/navigation/ResizableBox/handles';
import { ResizableBox } from 'app/navigation/ResizableBox/ResizableBox';
import { styled } from 'lib/styling';

const MIN_LEFT_WIDTH = 352;
const MAX_LEFT_WIDTH = 1000;

/** The editor, at the width that the member last gave it. */
export function LeftEditorPane(props: PenwickEditorProps) {
  // Starts at half the window. The limits are applied where the width is used, not here: a 600
  // pixel window gives 300, shown as 352, and a 2400 pixel one gives 1200, shown as 1000. A stored
  // width outside the limits is likewise corrected on display.
  const [leftWidth, setLeftWidth] = useLocalStorage(
    LocalStorageKey.fullScreenEditor,
    Math.round(window.innerWidth / 2),
  );
  const label = useTranslate({ id: 'editor_resize' });
  return (
    <Pane>
      <ResizableBox
        edge="east"
        width={Math.min(Math.max(leftWidth, MIN_LEFT_WIDTH), MAX_LEFT_WIDTH)}
        minWidth={MIN_LEFT_WIDTH}
        maxWidth={MAX_LEFT_WIDTH}
        handle={<RightHandle />}
        label={label}
        onResizeEnd={setLeftWidth}
      >
        <PenwickEditor {...props} />
      </ResizableBox>
    </Pane>
  );
}

/** In a narrow window it leaves a strip for the button that closes the editor. */
const Pane = styled.div`
  flex: none;
  max-width: calc(100% - 2rem);

  .input-wrapper {
    height: 100%;
  }
`;
