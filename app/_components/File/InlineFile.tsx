import { faFile, faSpinner } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'lib/components/Glyph';
import { plainName } from 'lib/plainName';
import { styled, T6, T7 } from 'lib/styling';
import { fileSize } from './fileSize';

interface InlineFileProps {
  file: { name: string; size: number };
  uploading?: boolean;
}

/** A file's name and size in one line, with a spinner while it uploads. */
export function InlineFile({ file, uploading }: InlineFileProps) {
  return (
    <Chip>
      <FileIcon icon={faFile} />
      <Name>{plainName(file.name)}</Name>
      <Size>{fileSize(file.size)}</Size>
      {uploading && <Glyph icon={faSpinner} spin />}
    </Chip>
  );
}

const Chip = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  box-sizing: border-box;
  max-width: calc(100% - 1rem);
  margin: 0.5rem;
  height: 2.5rem;
  padding: 0 0.5rem;
  border: 2px solid var(--accent);
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const FileIcon = styled(Glyph)`
  flex: none;
  color: var(--accent);
  font-size: 1.5rem;
`;

const Name = styled(T6)`
  min-width: 0;
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const Size = styled(T7)`
  flex: 1 0 auto;
  white-space: nowrap;
`;
