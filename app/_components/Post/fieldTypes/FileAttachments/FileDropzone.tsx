/*
 * Draws the area where files are dropped or chosen, and hands them to the owner through `onDrop`.
 * The dropzone hook does the work: its root props make the whole box react, and its input props
 * drive the file input inside. Nothing is stored here.
 */
import { faCloudUploadAlt } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { Icon } from 'lib/components/Icon';
import { isMobileDevice } from 'lib/device';
import { styled, T6 } from 'lib/styling';
import { dropzoneHeight } from './dropzoneHeight';

interface FileDropzoneProps {
  onDrop: (files: File[]) => void;
  /** A MIME pattern such as "image/*". */
  accept?: string;
  multiple?: boolean;
}

export function FileDropzone({ onDrop, ...options }: FileDropzoneProps) {
  // `accept` and `multiple` go to the hook as they are; only the callback has another name there.
  const zone = useUniversalDropzone({ ...options, callback: onDrop });
  return (
    <Zone
      {...zone.rootProps}
      data-takes-focus
      data-active={zone.isDragActive}
      style={{ height: dropzoneHeight() }}
    >
      <T6>
        <Translate id={isMobileDevice() ? 'select_files' : 'drop_files'} />
      </T6>
      <Icon icon={faCloudUploadAlt} />
      <input {...zone.getInputProps()} />
    </Zone>
  );
}

/**
 * React writes `data-active` out as the text "true" or "false", so the style has to compare the
 * value; the mere presence of the attribute would match at all times. With `border-box`, the
 * height set inline includes the border.
 */
const Zone = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  box-sizing: border-box;
  margin-bottom: 0.5rem;
  border: 2px dashed ${({ theme }) => theme.color.neutral[300]};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
  cursor: pointer;

  &:hover,
  &[data-active='true'] {
    border-color: var(--accent);
    background: ${({ theme }) => theme.color.neutral[100]};
  }
  &:focus-visible {
    outline: 2px solid var(--accent);
    outline-offset: 2px;
  }
`;
