/*
 * Shows a list of files that can be added, edited, sorted, removed and restored. A dropped file
 * first becomes a pending upload in the shared in-flight context, tagged with the field's name.
 * Once uploaded it is marked there for removal, and a layout effect then moves it into the edited
 * list. Changes to the list go through `edit`, as functions of the current list, so that none
 * works from an outdated copy. Removing an ordinary file only marks it as deleted, while an inline
 * image needs confirmation and is handed to the owner.
 */
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Sortable } from 'app/_components/Sortable/Sortable';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { uuid } from 'app/_helpers/uuid';
import { Translate } from 'app/_translate';
import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { useInFlightAttachments } from '../../InFlightAttachments/InFlightAttachmentsContext';
import { uploadsOf } from '../../InFlightAttachments/pendingUploads';
import type { PostCover } from '../../PostCoverContext';
import { reorder, swapEntries, updateEntry, withoutDeleted } from './editedList';
import { FileDropzone } from './FileDropzone';
import { type EditedFile, type FileItem, savedAttachmentToFileItem } from './FileItem';
import { FilePreviewAddEditMode } from './FilePreview/FilePreviewAddEditMode';
import { FileStandIn } from './FilePreview/FileStandIn';
import { PendingFilePreview } from './FilePreview/PendingFilePreview';
import { ShowInlineCheckbox } from './ShowInlineCheckbox';
import { Undo } from './Undo';
import { useEditedList } from './useEditedList';
import { useRowMotion } from './useRowMotion';

/**
 * The cover props are optional as a group: without them no row counts as the cover, and the calls
 * to `onMakeCover` do nothing.
 */
export interface FileAttachmentsAddEditModeProps extends Partial<PostCover> {
  fileItems?: FileItem[];
  onChange?: (list: EditedFile[]) => void;
  fileType?: 'image' | 'video';
  /** Takes no more files, and shows none of the text's images. */
  isClosed?: boolean;
  /** Any limit means one file. */
  maxFiles?: number;
  /** Tells this list's uploads from those of the owner's other lists. */
  fieldName?: string;
  allowRequirements?: boolean;
  /** For the captions. */
  placeholder?: string;
  /** Removes an inline image, from the list and from the text. */
  onRemoveFile?: (id: number) => void;
}

/** An editable list of files. Needs an `InFlightAttachmentsContextProvider`, but no post. */
export default function FileAttachmentsAddEditMode(props: FileAttachmentsAddEditModeProps) {
  const { fileItems = [], fileType, isClosed, maxFiles, fieldName, isCover, onMakeCover } = props;
  const [list, edit] = useEditedList(fileItems, props.onChange);
  const [showsInline, setShowsInline] = useState(false);
  // Closing the list hides the inline images even if the checkbox was ticked before, because the
  // checkbox itself disappears too.
  const isInlineShown = showsInline && !isClosed;
  const { box, beforeChange } = useRowMotion();
  const { openModal } = useModal();

  const inFlight = useInFlightAttachments();
  const { registerList, pendingFileItems } = inFlight;
  // Pending uploads count towards the limit, so a second file can't be dropped while the first is
  // still uploading.
  const uploads = uploadsOf(pendingFileItems, fieldName);
  // A new file takes the place of a removed one, which can be restored once the place is free.
  const isFull = Boolean(maxFiles) && withoutDeleted(list).length + uploads.length > 0;
  // Hidden entries stay in `list`. With `maxFiles` set, a removed old.txt and a kept new.txt, only
  // new.txt is shown; removing new.txt as well brings both back as restorable rows.
  const shown = list.filter(
    ({ inline, deleted }) => (isInlineShown || !inline) && !(isFull && deleted),
  );
  // Whatever `registerList` returns serves as the effect's cleanup, so it runs when the field's
  // name changes or the list unmounts.
  useEffect(() => registerList(fieldName), [registerList, fieldName]);

  // Runs after every render, so it doesn't matter what ended the last open upload.
  useLayoutEffect(() => {
    const joining = inFlight.removeAllPendingItemSetForRemoval(fieldName);
    // Without this return, each render would edit the list and so cause the next render, without
    // end.
    if (!joining.length) return;
    // The server's id replaces the temporary one of the upload, and the saved values are also
    // copied to the top level, where the editor changes them.
    const entries = joining.map((saved) => savedAttachmentToFileItem({ id: saved.id, saved }));
    edit((own) => [...own, ...entries.map((entry) => ({ ...entry, fieldName }))]);
    // Of several files that join together, just the first one with a thumbnail is offered as the
    // cover.
    const pictured = joining.find(({ thumbnailUrl }) => thumbnailUrl);
    if (pictured) onMakeCover?.({ checked: true, id: pictured.id, setOnlyIfDefaultNotSet: true });
  });

  // Lets the memoized actions read the props and rows of the latest render without being rebuilt
  // when these change.
  const latest = useLatest({ ...props, shown, openModal });
  const actions = useMemo(() => {
    const onChange = (id: number, updates: Partial<EditedFile>) =>
      edit((own) => updateEntry(own, id, updates));
    const move = (id: number, step: number) => {
      // Neighbours are taken from the shown rows, not from the whole list. With A, a hidden inline
      // B and C, moving C up swaps it with A, so that the click has a visible effect.
      const { shown } = latest.current;
      const index = shown.findIndex((entry) => entry.id === id);
      const [entry, neighbour] = [shown[index], shown[index + step]];
      // Covers the first row moving up, the last one moving down, and an id that is no longer
      // shown: `findIndex` then gives -1, and there is no entry at that index.
      if (!entry || !neighbour) return;
      // Called ahead of the edit, while the rows still stand in their old places. Keep this order
      // in the other actions too.
      beforeChange(id);
      edit((own) => swapEntries(own, entry, neighbour));
    };
    return {
      onChange,
      onMoveUp: (id: number) => move(id, -1),
      onMoveDown: (id: number) => move(id, 1),
      onRemove(id: number) {
        const { shown, openModal, isCover, onMakeCover } = latest.current;
        const entry = shown.find((one) => one.id === id);
        if (!entry) return;
        // Read before the cover is dropped, since afterwards the answer would be lost. It is
        // stored with the deleted entry so that restoring can bring the cover back.
        const wasCover = isCover?.(entry);
        const dropCover = () => wasCover && onMakeCover?.({ checked: false, id });
        // An inline image is also part of the text, so it isn't marked as deleted here and gets no
        // undo row. Nothing changes unless the reader confirms.
        if (entry.inline) {
          openModal(
            ModalType.confirmAction,
            {},
            {
              message: <Translate id="remove_inline_attachment_warning" />,
              confirmButtonText: <Translate id="remove" />,
              confirmAction() {
                dropCover();
                // Looked up on confirmation, as the owner may have rendered with a new callback
                // while the dialog was open.
                latest.current.onRemoveFile?.(id);
              },
            },
          );
          return;
        }
        beforeChange(id);
        dropCover();
        onChange(id, { deleted: true, wasCover });
      },
    };
  }, [edit, latest, beforeChange]);

  // Reverses `onRemove` for an entry that is still in the list. The cover is asked for again only
  // if this file had it, and with the flag that yields to a default set in the meantime.
  const restore = ({ id, wasCover }: EditedFile) => {
    beforeChange(id);
    actions.onChange(id, { deleted: undefined, wasCover: undefined });
    if (wasCover) onMakeCover?.({ checked: true, id, setOnlyIfDefaultNotSet: true });
  };
  // An upload isn't in the edited list yet, so cancelling takes it out of the shared context and
  // leaves nothing to restore.
  const cancel = (id: string) => {
    beforeChange(id);
    inFlight.removePendingFileItem(id);
  };

  // Sorting reports just the shown rows, so their ids are applied to the whole list by `reorder`
  // instead of replacing it, which would lose the hidden entries. It is disabled while files are
  // uploading. The uploads follow below the sortable rows, as they have no place in the order yet.
  return (
    <div ref={box}>
      {!isFull && !isClosed && (
        <FileDropzone
          accept={fileType && `${fileType}/*`}
          multiple={!maxFiles}
          onDrop={(files) =>
            inFlight.addPendingFileItems(files.map((file) => ({ id: uuid(), file, fieldName })))
          }
        />
      )}
      {!isClosed && list.some(({ inline }) => inline) && (
        <ShowInlineCheckbox checked={isInlineShown} onChange={setShowsInline} />
      )}
      <div>
        <Sortable
          items={shown}
          disabled={inFlight.hasPendingFileUploads}
          getLabel={({ name }) => name}
          standIn={(entry) => (
            <div data-file-id={entry.id}>
              <FileStandIn file={entry} isEditMode />
            </div>
          )}
          onSort={(sorted) =>
            edit((own) =>
              reorder(
                own,
                sorted.map(({ id }) => id),
              ),
            )
          }
        >
          {(entry, { ref, handleRef }, index) => (
            <div ref={ref} data-file-id={entry.id}>
              {entry.deleted ? (
                <>
                  {/* Without a handle, the whole row would become a button around the undo button. */}
                  <span hidden ref={handleRef} />
                  <Undo fileItem={entry} onClick={() => restore(entry)} />
                </>
              ) : (
                <FilePreviewAddEditMode
                  {...actions}
                  fileItem={entry}
                  handleRef={handleRef}
                  isFirst={index === 0}
                  isLast={index === shown.length - 1}
                  isCover={isCover?.(entry)}
                  onMakeCover={onMakeCover}
                  allowRequirements={props.allowRequirements}
                  placeholder={props.placeholder}
                />
              )}
            </div>
          )}
        </Sortable>
      </div>
      {uploads.map((upload) => (
        <div key={upload.id} data-file-id={upload.id}>
          <PendingFilePreview
            upload={upload}
            onCancel={() => cancel(upload.id)}
            onFileUploaded={(savedFile) =>
              inFlight.setPendingFileItemForRemoval({ id: upload.id, savedFile })
            }
          />
        </div>
      ))}
    </div>
  );
}
