/*
 * Renders the bottom of a group dialog: an optional picker for new entries, and the buttons to
 * close, to open the picker and to save the picks. It keeps neither the picks nor the open state
 * itself; the parent owns both and passes them in with their callbacks. A save first finishes
 * pending inputs and then calls the parent's onSave.
 */
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useFinishInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import { PlaceContext } from 'app/_helpers/unsavedWork/places';
import { closePlace } from 'app/_helpers/unsavedWork/unsavedWork';
import { type PhraseId, Translate, useTranslate } from 'app/_translate';
import type { SearchType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { type ReactNode, use, useEffect, useRef } from 'react';
import { Action, Actions, LeftAction } from '../actions';

interface AddToGroupProps {
  type: SearchType;
  /** Labels the button that opens the form, and the picker. */
  addId: PhraseId;
  linkId: PhraseId;
  isOpen: boolean;
  onOpen: () => void;
  isReadOnly?: boolean;
  /** Above the picker. */
  children?: ReactNode;
  /**
   * Controlled by the parent. The save button shows as long as this list has an entry, whether or
   * not the form is open.
   */
  picked: SearchEntity[];
  onPick: (picked: SearchEntity[]) => void;
  /** Ids that are in the group already. */
  suppressionList?: string[];
  isSaving: boolean;
  onSave: () => void;
  closeModal: () => void;
}

/** The end of a group dialog: its buttons, and the form that adds entries to the group. */
export function AddToGroup({
  type,
  addId,
  linkId,
  isOpen,
  onOpen,
  isReadOnly = false,
  children,
  picked,
  onPick,
  suppressionList,
  isSaving,
  onSave,
  closeModal,
}: AddToGroupProps) {
  // Finishing the inputs can change state that onSave reads. Going through latestSave.current
  // after finishInputs calls the newest onSave, not the one from the render that drew the button.
  const latestSave = useLatest(onSave);
  // A falsy result stops the click before the save.
  const finishInputs = useFinishInputs();
  const form = useRef<HTMLDivElement>(null);
  // Close hands this place and closeModal to closePlace and does not call closeModal directly, so
  // that unsaved work can be dealt with first.
  const place = use(PlaceContext);
  const addLabel = useTranslate({ id: addId });
  // The button that opens the form disappears, which would drop the focus.
  useEffect(() => {
    // Effects run after the form is in the DOM, so the ref is set by then. The focus goes to the
    // wrapping div, which tabIndex -1 makes focusable from code but keeps out of the tab order.
    if (isOpen) form.current?.focus();
  }, [isOpen]);
  // With children above it, the picker carries its label as aria-label only; without them, the
  // label is visible. The button that opens the form is left out while the form is open and for
  // read-only groups.
  return (
    <>
      <HorizontalLine styles="margin: 0.5rem 0" />
      {isOpen && (
        <div ref={form} tabIndex={-1} style={{ outline: 0 }}>
          {children}
          <AsyncSearchAutoComplete
            multiple
            type={type}
            {...(children ? { 'aria-label': addLabel } : { label: addLabel })}
            suppressionList={suppressionList}
            value={picked}
            onStateChange={onPick}
          />
        </div>
      )}
      <Actions style={{ marginTop: '1rem' }}>
        <LeftAction
          tertiary
          onClick={() => void closePlace(place, closeModal)}
          text={<Translate id="close" />}
        />
        {!isOpen && !isReadOnly && <Action onClick={onOpen} text={addLabel} />}
        {picked.length > 0 && (
          <Action
            loading={isSaving}
            onClick={() => finishInputs() && latestSave.current()}
            text={<Translate id={linkId} />}
          />
        )}
      </Actions>
    </>
  );
}
