import { faGripVertical, faPencil, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { Tile, ToolButton } from 'app/_components/EmailEditor/controls';
import { FailureBoundary } from 'app/_components/FailureBoundary';
import type { SortableRefs } from 'app/_components/Sortable/Sortable';
import { useFinishOnSave } from 'app/_helpers/unsavedWork/pendingInputs';
import { Translate, useTranslate } from 'app/_translate';
import type { HomePageBlockProps } from 'app/vantor/hooks/plugins/query/HomePageOptions';
import { Button } from 'lib/components/Button';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import type { ComponentProps, ComponentType } from 'react';

export interface BlockEditorProps extends HomePageBlockProps {
  blockId: string;
}

export interface BlockFrameProps {
  block: BlockEditorProps;
  name: string;
  sortable: SortableRefs;
  onRemove: () => void;
}

/** Adds the drag handle and the remove button to a block's editor. */
export const withBuildComponentWrapper = (Editor: ComponentType<BlockEditorProps>) =>
  function BlockFrame({ block, name, sortable, onRemove }: BlockFrameProps) {
    const moveLabel = useTranslate({ id: 'home_page_move', extraProps: { name } });
    return (
      <Frame ref={sortable.ref} role="group" aria-label={name}>
        <Header>
          <Handle ref={sortable.handleRef} type="button" aria-label={moveLabel}>
            <Glyph icon={faGripVertical} />
          </Handle>
          {name}
        </Header>
        <FailureBoundary>
          <Editor {...block} />
        </FailureBoundary>
        <Corner label="remove" icon={faTrashCan} onClick={onRemove} />
      </Frame>
    );
  };

/** Sits beside the remove button. */
export const EditButton = (button: ComponentProps<'button'>) => (
  <Corner label="edit" icon={faPencil} style={{ right: '3rem' }} {...button} />
);

interface EditActionsProps {
  onCancel: () => void;
  /** Applies the edit, also when the plugin is saved. Returns false if it can't be applied yet. */
  onDone: () => boolean;
}

export function EditActions({ onCancel, onDone }: EditActionsProps) {
  useFinishOnSave(onDone);
  return (
    <Actions>
      <Button tertiary center width="6rem" text={<Translate id="cancel" />} onClick={onCancel} />
      <Button center width="6rem" text={<Translate id="done" />} onClick={onDone} />
    </Actions>
  );
}

const Frame = styled.div`
  position: relative;
  box-sizing: border-box;
  min-height: 4rem;
  padding: 0.5rem 0.5rem 3.25rem;
  border: 1px dashed ${neutral(300)};
  border-radius: 0.375rem;
  &:hover,
  &[data-dnd-dragging] {
    background: ${neutral(50)};
  }
`;

const Header = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
  font-weight: 600;
  font-size: 0.875rem;
`;

const Handle = styled(Tile)`
  cursor: move;
`;

const Corner = styled(ToolButton)`
  position: absolute;
  right: 0.5rem;
  bottom: 0.5rem;
`;

const Actions = styled.div`
  display: flex;
  justify-content: flex-end;
  gap: 0.5rem;
  margin-top: 0.5rem;
`;
