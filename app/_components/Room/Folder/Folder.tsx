import { Container } from 'app/_components/FormElements/Container';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { afterPress } from 'app/_helpers/afterPress';
import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import { Translate, useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { type MouseEvent, useEffect, useRef, useState } from 'react';
import { type FormEntry, isStoredFolder } from '../roomState';
import { changeFolder, type FolderProps } from './changeFolder';
import { FormAutoComplete } from './FormAutoComplete';
import { useAskToDeleteFolder } from './useAskToDeleteFolder';

interface Props extends FolderProps {
  /** From `useFormOptions`. */
  formOptions: FormEntry[];
  preventScroll?: boolean;
}

/** Edits one folder of a room. It scrolls into view on mount, unless `preventScroll` is set. */
export function Folder({ preventScroll, formOptions, ...props }: Props) {
  const { folder, context } = props;
  const box = useRef<HTMLFieldSetElement>(null);
  const placeholder = useTranslate({ id: 'add_folder_name' });
  const unnamed = useTranslate({ id: 'folder_unnamed' });
  // Nobody has had the chance to name a folder that is just being added.
  const [isVisited, setVisited] = useState(folder.name !== '');
  useEffect(() => {
    if (!preventScroll && box.current) scrollIntoView(box.current);
  }, [preventScroll]);

  return (
    <Container padded ref={box} aria-label={folder.name || placeholder}>
      <DebouncedClearableInput
        required
        label={<Translate id="folder_name" />}
        placeholder={placeholder}
        value={folder.name}
        // Without a press on Save: the folder may be far from that button, which it hides.
        validationError={folder.name.trim() || !isVisited ? null : { message: unnamed }}
        onBlur={() => afterPress(() => setVisited(true))}
        onChange={(name) => changeFolder(props, { name })}
      />
      <FormAutoComplete {...props} {...{ formOptions }} disabled={isStoredFolder(folder)} />
      {context.state.folders.length > 1 && <RemoveFolder {...props} />}
    </Container>
  );
}

/** Drops a new folder from the list. A stored one is deleted at once, after a confirmation. */
function RemoveFolder({ folder, context: { state, dispatch, roomId } }: FolderProps) {
  const askToDelete = useAskToDeleteFolder();

  const remove = ({ currentTarget }: MouseEvent) => {
    if (roomId && isStoredFolder(folder)) return askToDelete({ roomId, folderId: folder.id });
    // The focus would go with this button.
    currentTarget.closest('section')?.focus({ preventScroll: true });
    const folders = state.folders.filter(({ id }) => id !== folder.id);
    dispatch({ type: 'updateFolders', folders });
  };
  return <Remove tertiary width="auto" text={<Translate id="remove" />} onClick={remove} />;
}

const Remove = styled(Button)`
  margin: 0.5rem 0 0 auto;
  padding: 0 0.5rem;
`;
