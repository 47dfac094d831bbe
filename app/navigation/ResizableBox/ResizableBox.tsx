import { styled } from 'lib/styling';
import { type ReactNode, useState } from 'react';
import { ResizeEdge, type ResizeEdgeProps } from './ResizeEdge';

interface ResizableBoxProps extends Omit<ResizeEdgeProps, 'onResize'> {
  children: ReactNode;
  /** Takes the container's whole width instead. Its children stay mounted when this changes. */
  fullWidth?: boolean;
}

/** A full-height box with a resizable width. */
export function ResizableBox({
  width,
  onResizeEnd,
  children,
  fullWidth = false,
  ...edge
}: ResizableBoxProps) {
  const [draggedWidth, setDraggedWidth] = useState<number | null>(null);
  const currentWidth = draggedWidth ?? width;
  const settle = (chosenWidth: number) => {
    setDraggedWidth(null);
    onResizeEnd(chosenWidth);
  };
  return (
    <Box style={{ width: fullWidth ? '100%' : currentWidth }}>
      {children}
      {!fullWidth && (
        <ResizeEdge
          {...edge}
          width={currentWidth}
          onResize={setDraggedWidth}
          onResizeEnd={settle}
        />
      )}
    </Box>
  );
}

/** The chosen width is capped at the container's. */
const Box = styled.div`
  position: relative;
  max-width: 100%;
  height: 100%;
`;
