/*
 * Renders the editor's card for one uploaded file: a preview, a header, a caption field and a
 * collapsible row of options. `fileKind` decides which preview appears and whether a cover switch
 * makes sense. The card's own state is just whether the options are open; edits go up through
 * callbacks that carry the file's id, and the switches show what the props say. The caption is the
 * exception, as its input is uncontrolled and keeps its own text once mounted.
 */
import {
  faChevronDown,
  faChevronUp,
  faEllipsisV,
  faTrashCan,
} from '@fortawesome/free-solid-svg-icons';
import { SwitchControl } from 'app/_components/FormElements/Checkbox';
import type { SortableRefs } from 'app/_components/Sortable/Sortable';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Glyph } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';
import { memo, useState } from 'react';
import type { PostCover } from '../../../PostCoverContext';
import { type EditedFile, fileDetails } from '../FileItem';
import { CoverIndicator } from './CoverIndicator';
import { Card, captionBox, OuterBox } from './cardParts';
import { FileHeader } from './FileHeader';
import { fileKind } from './fileKind';
import { ImagePreview } from './ImagePreview';
import { VideoPreview } from './VideoPreview/VideoPreview';

/**
 * The callbacks take the file's id, so a parent can pass the same functions to many cards and
 * `memo` can skip those whose props are unchanged.
 */
interface FilePreviewAddEditModeProps extends Pick<SortableRefs, 'handleRef'> {
  fileItem: EditedFile;
  /**
   * `updates` holds just the changed fields, such as `{ required: true }`, so the receiver has to
   * merge it into the file rather than replace the file.
   */
  onChange: (id: number, updates: Partial<EditedFile>) => void;
  onRemove: (id: number) => void;
  onMoveUp: (id: number) => void;
  onMoveDown: (id: number) => void;
  /** Without it, there is no cover switch. */
  onMakeCover?: PostCover['onMakeCover'];
  isFirst: boolean;
  isLast: boolean;
  isCover?: boolean;
  /**
   * Shows the switch that makes the file required. Without it the switch is left out, but
   * `required` on the file is not touched.
   */
  allowRequirements?: boolean;
  /**
   * An empty placeholder counts as none and gives way to the translated default.
   */
  placeholder?: string;
}

/** An uploaded file's card in the editor, with its caption and options. */
export const FilePreviewAddEditMode = memo(function FilePreviewAddEditMode(
  props: FilePreviewAddEditModeProps,
) {
  const { fileItem, onChange, onMakeCover, isCover = false } = props;
  const { id, name, size, note, required, thumbnailUrl } = fileItem;
  const details = fileDetails(fileItem);
  const { icon, imageUrl, videoUrl } = fileKind(fileItem);
  // Options start closed. They stay mounted while closed, and `inert` keeps them out of reach of
  // focus and clicks.
  const [isOpen, setOpen] = useState(false);
  const { translate } = useTranslation();
  // Hands the file's name to each phrase, so that a label can say which file it acts on when
  // several cards are listed.
  const text = (phrase: PhraseId) => translate(phrase, { name });
  // Sends the new thumbnail first. If this file is the cover, it is then reported as the cover
  // once more; for any other file the cover is left alone.
  const changeThumbnail = (url: string) => {
    onChange(id, { thumbnailUrl: url });
    if (isCover) onMakeCover?.({ checked: true, id });
  };

  // The handle wraps both preview and header, so either can start a drag. Stored dimensions go
  // through `Number(...) || undefined`: "640" becomes 640, while a missing value gives NaN and
  // then undefined, as does 0. The caption uses `defaultValue`, so a `note` changed from outside
  // does not show in the field until the card is mounted again.
  return (
    <OuterBox isHighlighted={false}>
      <Card>
        <Handle ref={props.handleRef} role="group" aria-label={name}>
          {imageUrl && (
            <Preview className="preview">
              <ImagePreview
                src={imageUrl}
                name={name}
                note={note}
                width={Number(details.width) || undefined}
                height={Number(details.height) || undefined}
              />
              <CoverIndicator isCover={isCover} />
            </Preview>
          )}
          {videoUrl && (
            <Preview className="preview">
              <VideoPreview
                src={videoUrl}
                attachmentId={id}
                selectedThumbnail={thumbnailUrl}
                typeSpecificProps={details}
                isCover={isCover}
                isEditMode
                onThumbnailChange={changeThumbnail}
              />
            </Preview>
          )}
          <FileHeader icon={icon} name={name} size={size}>
            <Action
              type="button"
              data-takes-focus
              title={text('attachment_options')}
              aria-expanded={isOpen}
              onClick={() => setOpen(!isOpen)}
            >
              <Glyph icon={faEllipsisV} />
            </Action>
          </FileHeader>
        </Handle>
        <CaptionInput
          aria-label={text('attachment_caption')}
          placeholder={props.placeholder || text('add_a_caption')}
          defaultValue={note ?? ''}
          onChange={({ target }) => onChange(id, { note: target.value })}
        />
        <Collapse inert={!isOpen}>
          <div>
            <Options>
              {props.allowRequirements && (
                <Toggle>
                  <T6>{text('attachment_make_required')}</T6>
                  <SwitchControl
                    relative
                    checked={required}
                    onChange={({ target }) => onChange(id, { required: target.checked })}
                  />
                </Toggle>
              )}
              {onMakeCover && (imageUrl || videoUrl) && (
                <Toggle>
                  <T6>{text('attachment_make_cover')}</T6>
                  <SwitchControl
                    relative
                    checked={isCover}
                    onChange={({ target }) => onMakeCover({ checked: target.checked, id })}
                  />
                </Toggle>
              )}
              <Actions>
                <Action
                  type="button"
                  title={text('attachment_move_up')}
                  {...concealed(props.isFirst)}
                  onClick={() => props.onMoveUp(id)}
                >
                  <Glyph icon={faChevronUp} />
                </Action>
                <Action
                  type="button"
                  title={text('attachment_move_down')}
                  {...concealed(props.isLast)}
                  onClick={() => props.onMoveDown(id)}
                >
                  <Glyph icon={faChevronDown} />
                </Action>
                <Action
                  type="button"
                  title={text('remove_named')}
                  onClick={() => props.onRemove(id)}
                >
                  <Glyph icon={faTrashCan} />
                </Action>
              </Actions>
            </Options>
          </div>
        </Collapse>
      </Card>
    </OuterBox>
  );
});

/** Not `disabled`, so that the button keeps focus when its card reaches the end of the list. */
const concealed = (isConcealed: boolean) => isConcealed && { 'aria-disabled': true, tabIndex: -1 };

/**
 * The grab cursor depends on a `tabindex` attribute, which this component does not set itself, so
 * a handle without one does not look draggable. The negative offset draws the focus outline inside
 * the edge.
 */
const Handle = styled.div`
  &[tabindex] {
    cursor: grab;
  }
  &:focus-visible {
    border-radius: 0.375rem;
    outline: 2px solid var(--accent);
    outline-offset: -2px;
  }
`;

/**
 * Positioned, so that absolutely placed overlays are laid out against the preview and not the
 * whole card.
 */
const Preview = styled.div`
  position: relative;
`;

const CaptionInput = styled(T6.withComponent('input'))`
  ${captionBox}
  border: 0;
  color: inherit;
  user-select: text;

  &::placeholder {
    color: ${({ theme }) => theme.color.neutral[500]};
  }
  &:focus-visible {
    outline: 2px solid var(--accent);
  }
`;

/**
 * Animates to the content's own height without measuring it, by moving the grid row between 0fr
 * and 1fr. The inner `overflow: hidden` is needed for the row to shrink below its content.
 * `visibility` has the same duration, so the content stays visible until the row has closed.
 */
const Collapse = styled.div`
  display: grid;
  grid-template-rows: 1fr;
  transition: grid-template-rows 0.1s, visibility 0.1s;

  &[inert] {
    grid-template-rows: 0fr;
    visibility: hidden;
  }
  > div {
    overflow: hidden;
  }
`;

const Options = styled.div`
  display: flex;
  flex-wrap: wrap;
  padding: 0 0.25rem 0 0.75rem;
  column-gap: 0.75rem;
  box-shadow: inset 0 1px ${({ theme }) => theme.color.neutral[200]};
`;

/**
 * A label element, so that clicking the phrase also flips the switch inside it.
 */
const Toggle = styled.label`
  display: flex;
  align-items: center;
  gap: 0.25rem;
  cursor: pointer;
`;

/**
 * The auto margin pushes the buttons to the right edge, whether or not any switches come before
 * them.
 */
const Actions = styled.div`
  display: flex;
  margin-left: auto;
`;

/**
 * A concealed button turns transparent but keeps its 2.5rem square, so the buttons beside it don't
 * shift when a card becomes first or last.
 */
const Action = styled.button`
  flex: none;
  padding: 0;
  width: 2.5rem;
  height: 2.5rem;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: ${({ theme }) => theme.color.neutral[500]};
  font-size: 1rem;
  cursor: pointer;

  &:hover {
    background: ${({ theme }) => theme.color.neutral[100]};
  }
  &:focus-visible {
    outline: 2px solid var(--accent);
    outline-offset: -2px;
  }
  &[aria-disabled] {
    color: transparent;
    pointer-events: none;
  }
`;
