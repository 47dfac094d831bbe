import { faPaperclip } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import { styled, T5 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { Button } from 'lib/ui';

/** Takes files of any type, dropped or chosen. */
export function DropArea({ onFiles }: { onFiles: (files: File[]) => void }) {
  const { rootProps, getInputProps, isDragActive, open } = useUniversalDropzone({
    noClick: true,
    callback: onFiles,
  });
  return (
    <>
      <Area {...rootProps} isDragActive={isDragActive}>
        <input {...getInputProps()} />
        <T5>
          <Translate id="drag_files" />
        </T5>
      </Area>
      <Button
        secondary
        autoFocus
        rightIcon={faPaperclip}
        text={<Translate id="add_attachment" />}
        onClick={open}
      />
    </>
  );
}

const Area = styled.div<{ isDragActive: boolean }>`
  display: grid;
  place-items: center;
  min-height: 8rem;
  margin-bottom: 0.75rem;
  padding: 1rem;
  border: 2px dashed ${neutral(300)};
  border-radius: 0.375rem;
  background: ${({ isDragActive, theme }) => (isDragActive ? theme.color.neutral[100] : 'none')};
  text-align: center;
`;
