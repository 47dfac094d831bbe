/*
 * Lets files be dropped anywhere on a chat. Dragging files in mounts a zone over the children,
 * which then receives the rest of the drag; leaving it, dropping on it or moving the mouse over it
 * takes it away again. The dropzone's callback comes from `useOpenAttachFile` for this room.
 */
import { faCloudArrowUp } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { Glyph } from 'lib/components/Glyph';
import { styled, T3 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { neutral, white } from 'lib/theme/themed';
import { type DragEvent, type ReactNode, useState } from 'react';
import { useOpenAttachFile } from './useOpenAttachFile';

/** Covers its children with a dropzone while files are dragged over them. */
export function FileDropArea({ roomId, children }: { roomId: number; children: ReactNode }) {
  const [isDragging, setIsDragging] = useState(false);
  const stopDragging = () => setIsDragging(false);
  const { getRootProps, getInputProps } = useUniversalDropzone({
    callback: useOpenAttachFile(roomId),
    noClick: true,
  });
  // Enter events bubble up from the children, so this may run many times in one drag; setting
  // `true` again changes nothing.
  const startDragging = (event: DragEvent) => {
    // Dragged text or links have other types, and stay with whatever field they are dragged to.
    if (!event.dataTransfer.types.includes('Files')) return;
    event.preventDefault();
    setIsDragging(true);
  };
  return (
    <Area onDragEnter={startDragging}>
      {children}
      {isDragging && (
        <Zone
          {...getRootProps({
            onDragLeave: stopDragging,
            onDrop: stopDragging,
            // A drag that ends before it reaches the zone fires no event there.
            onMouseMove: stopDragging,
          })}
        >
          <input {...getInputProps()} />
          <Hint>
            <UploadIcon icon={faCloudArrowUp} />
            <T3>
              <Translate id="chat_drop_files" />
            </T3>
          </Hint>
        </Zone>
      )}
    </Area>
  );
}

/**
 * The positioned ancestor that both the zone and the chat's absolutely placed container fill.
 */
const Area = styled.div`
  position: relative;
  height: 100%;
`;

const Zone = styled.div`
  position: absolute;
  inset: 0;
  background: color-mix(in srgb, ${white} 50%, transparent);
`;

/**
 * `pointer-events: none` keeps the zone itself under the pointer. Otherwise, moving onto the hint
 * would fire `dragleave` on the zone and hide it in the middle of a drag.
 */
const Hint = styled.div`
  position: absolute;
  top: 30%;
  left: 50%;
  translate: -50% -50%;
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.75rem;
  padding: 2rem;
  border: 2px dashed ${neutral(400)};
  border-radius: 0.75rem;
  background: ${white};
  color: ${neutral(600)};
  white-space: nowrap;
  pointer-events: none;
`;

const UploadIcon = styled(Glyph)`
  color: ${brandTextColor('primary')};
  font-size: 3rem;
`;
