import { styled } from 'lib/styling';
import { type ReactNode, useState } from 'react';
import { ResizeEdge, type ResizeEdgeProps } from './ResizeEdge';

interface ResizableBoxProps extends Omit<ResizeEdgeProps, 'onResize'> {
  children: ReactNode;
}

/** A box as high as its place whose width the member chooses. */
export function ResizableBox({ width, onResizeEnd, children, ...edge }: ResizableBoxProps) {
  const [draggedWidth, setDraggedWidth] = useState<number | null>(null);
  const currentWidth = draggedWidth ?? width;
  const settle = (chosenWidth: number) => {
    setDraggedWidth(null);
    onResizeEnd(chosenWidth);
  };
  return (
    <Box style={{ width: currentWidth }}>
      {children}
      <ResizeEdge {...edge} width={currentWidth} onResize={setDraggedWidth} onResizeEnd={settle} />
    </Box>
  );
}

/** As wide as chosen, or as its place allows. */
const Box = styled.div`
  position: relative;
  max-width: 100%;
  height: 100%;
`;
