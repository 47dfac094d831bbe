/*
 * Turns options, typed text and pasted text into list rows and new selections, while ComboBox does
 * the drawing. The selection belongs to the parent: choosing, typing, pasting and sorting all end
 * in onStateChange with a whole new array. The typed text lives in a store, either this picker's
 * own or one handed in, so that the dialog on phones continues the same text. There, the field
 * itself is inert under a button that opens the dialog.
 */
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { visuallyHidden } from 'app/_components/visuallyHidden';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { isSecondClick } from 'app/_helpers/isSecondClick';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import {
  type ClipboardEvent,
  type SyntheticEvent,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react';
import type { MultipleAutoCompleteProps } from './AutoCompleteProps';
import { ComboBox } from './ComboBox';
import { changedValue, NO_LIMIT } from './changedValue';
import { generateUnknownOption, getDynamicOptions, type PickerRow } from './entries';
import { pastedEntries } from './pastedEntries';
import { type FreeText, typedEntries } from './typedEntries';
import { createShared, useShared } from './useShared';
import { useUnconfirmedText } from './useUnconfirmedText';
import { useUnmatched } from './useUnmatched';

const MAX_PASTE_ITEMS_ALLOWED = 100;
const DEBOUNCE_MS = 500;
/**
 * Shared constants instead of new arrays, so that an absent list keeps its identity between
 * renders and the memos below hold.
 */
const noIds: string[] = [];
const noOptions: SearchEntity[] = [];
const ignore = () => {};

/** The picker itself: selected entries as chips in a text field, plus a list of options. */
export default function MultipleAutoComplete(props: MultipleAutoCompleteProps) {
  const { translate } = useTranslation();
  const {
    label,
    width = 'auto',
    options: found,
    suppressionList = noIds,
    value,
    loading,
    allowCreateOption = false,
    placeholder = translate('picker_placeholder'),
    allowPaste = false,
    maxPasteItemsAllowed,
    onStateChange = ignore,
    onInputChange = ignore,
    limitSelectOption: limit = NO_LIMIT,
    disabled,
    inMobileModal = false,
    forPeople = false,
    pasted,
  } = props;
  const options = found ?? noOptions;
  // Created even if a store is handed in, because a hook can't be called conditionally.
  const [own] = useState(() => createShared(''));
  const typed = props.typed ?? own;
  const text = useSyncExternalStore(typed.subscribe, typed.get);
  // The limit that cut the last paste short, for the message above the field. The next change of
  // the text clears it.
  const [pasteLimit, setPasteLimit] = useState<number>();
  /** What was found for the text before the last change. */
  const [outdated, setOutdated] = useState<SearchEntity[]>();
  // The field shows a change at once. Only the report to the parent waits for a pause in typing.
  const reportText = useDebounce(onInputChange, DEBOUNCE_MS);

  const freeText: FreeText = forPeople ? 'addresses' : 'any';
  const accepts = allowCreateOption ? freeText : 'none';
  // Having no limit needs its own check, because any length is at least -1. With a limit of 3, the
  // third entry makes the picker full.
  const isFull = limit !== NO_LIMIT && value.length >= limit;

  const filteredOptions = useMemo(
    () => options.filter(({ id }) => !suppressionList.includes(id)),
    [options, suppressionList],
  );
  // An empty result that is still the same array as before the last change answers the earlier
  // text, so the list counts as loading and not as empty. The comparison is by identity: a new
  // answer has to be a new array.
  const isUnanswered = !found || (found === outdated && found.length === 0);
  const rows = useMemo(() => {
    // With 'any', every non-empty text can become an entry. For people, "Ann" offers nothing to
    // create, but a complete email address does.
    const canCreate = accepts === 'any' ? text !== '' : isEmailAddress(text);
    const createOption = canCreate ? generateUnknownOption(text) : null;
    return getDynamicOptions({
      filteredOptions,
      createOption,
      allowCreateOption,
      loading: loading || isUnanswered,
      translate,
    });
  }, [filteredOptions, text, accepts, allowCreateOption, loading, isUnanswered, translate]);

  const changeText = (event: SyntheticEvent | null, next: string, reason: string) => {
    // MUI clears the text for Enter, which may take only some of it, and for a step to the chips.
    if (reason === 'createOption' || (reason === 'reset' && event)) return;
    // A full picker only lets text get shorter: from "Ann", "An" is accepted and "Anna" is not.
    if (reason === 'input' && isFull && next.length >= text.length) return;
    typed.set(next);
    setPasteLimit(undefined);
    // Only search results go out of date with the text. A fixed list stays valid and is filtered
    // locally.
    if (props.async) setOutdated(found);
    reportText(event, next, reason);
  };

  /** Adds what was typed to the selection, and returns what is left of the text. */
  const takeText = () => {
    // Inside this function, this is the parsed text and not the store of the same name.
    const typed = typedEntries({ text, accepts, value, options: filteredOptions });
    const entries = changedValue({ entries: typed.entries, value, limit });
    // If no selection comes back or none of the text was used, the text stays in the field and
    // nothing is reported.
    if (!entries || typed.rest === text) return text;
    if (entries !== value) onStateChange(entries);
    // The reason "blur" passes both guards in changeText, so the text can be shortened even in a
    // full picker. The rest is returned because the text of this render is still the old one.
    changeText(null, typed.rest, 'blur');
    return typed.rest;
  };

  const propose = (proposed: (PickerRow | string)[]) => {
    // Text that was confirmed with Enter arrives as a plain string.
    if (typeof proposed.at(-1) === 'string') return void takeText();
    // Strings were dealt with above, as MUI appends the new item at the end.
    const entries = changedValue({ entries: proposed as SearchEntity[], value, limit });
    if (entries) onStateChange(entries);
  };

  const { isUnmatched, describe, problem, hasFailed } = useUnmatched(props);
  const questionId = allowCreateOption ? 'person_or_address_not_chosen' : 'person_not_chosen';
  // A picker that lists its selection elsewhere is a search box, not a field.
  const isPeopleField = forPeople && !props.hideSelected;
  const unconfirmed = useUnconfirmedText({
    text,
    takeText,
    questionId: isPeopleField ? questionId : undefined,
    problem,
    showsProblem: hasFailed,
    onHeldUp: () => void pasted?.lookUp(pasted.unanswered),
    onLeave: props.onLeave,
  });

  const paste = (event: ClipboardEvent) => {
    event.stopPropagation();
    if (allowPaste === 'asText') return;
    // Comes after the check for "asText", where the browser has to insert the text itself. With
    // pasting switched off, the event is cancelled and nothing else happens.
    event.preventDefault();
    if (!allowPaste) return;
    // The smaller limit wins: 100 by default and a selection limit of 5 give 5. A maximum of 0
    // counts as not set.
    const most = Math.min(
      maxPasteItemsAllowed || MAX_PASTE_ITEMS_ALLOWED,
      limit === NO_LIMIT ? Number.POSITIVE_INFINITY : limit,
    );
    const { entries, unmatched, isTruncated } = pastedEntries({
      text: event.clipboardData.getData('text/plain'),
      value,
      // Two may have the same name, and only one of them be among the first options.
      options: pasted ? noOptions : filteredOptions,
      limit: most,
    });
    if (isTruncated) setPasteLimit(most);
    // Reported before the lookup starts, and the lookup isn't awaited, so the pasted entries don't
    // depend on its answer.
    onStateChange(entries);
    void pasted?.lookUp(unmatched);
  };

  const { isMobile } = useMobileDesktopMedia();
  const { openModal } = useModal();
  // The store is put in explicitly, so the dialog's picker writes to the same text even if this
  // one created it.
  const picker = useShared<MultipleAutoCompleteProps>({ ...props, typed });
  // The dialog's own picker must not be covered, or it would only open another. A disabled one
  // stays reachable for its "change" button.
  const isCovered = isMobile && !disabled && !inMobileModal;
  const openDialog = () =>
    openModal(ModalType.mobileAutoComplete, { fullScreen: true, noAnimation: true }, { picker });

  return (
    <Root ref={unconfirmed.root} style={{ width }}>
      {pasteLimit !== undefined && (
        <ErrorBanner>{translate('picker_paste_limit', { number: pasteLimit })}</ErrorBanner>
      )}
      <div inert={isCovered}>
        <ComboBox
          label={label}
          aria-label={props['aria-label']}
          padded={props.padded}
          required={props.required}
          value={value}
          rows={rows}
          options={options}
          text={text}
          placeholder={placeholder}
          loading={loading || pasted?.isRunning}
          describe={describe}
          isUnmatched={isUnmatched}
          disabled={disabled}
          async={props.async ?? false}
          isFull={isFull}
          isSingle={limit === 1}
          hideSelected={props.hideSelected ?? false}
          sortable={props.sortable ?? false}
          limitTags={props.limitTags ?? NO_LIMIT}
          inMobileModal={inMobileModal}
          validationError={unconfirmed.error}
          fetchMore={props.fetchMore}
          onChangeOption={props.allowChangeOption ? props.changeOptionCallback : undefined}
          onSort={onStateChange}
          onPropose={propose}
          onInputChange={changeText}
          onPaste={paste}
          onFocus={props.onFocus}
          onOpen={props.onOpen}
          onBlur={unconfirmed.onBlur}
        />
      </div>
      {isCovered && (
        <Cover type="button" onClick={() => isSecondClick() || openDialog()}>
          <span>
            {label ?? props['aria-label'] ?? placeholder}{' '}
            {[...value.map(describe), text].filter(Boolean).join(', ')}
          </span>
        </Cover>
      )}
    </Root>
  );
}

/**
 * Positioned, so that the cover stretches over exactly this picker.
 */
const Root = styled.div`
  position: relative;
`;

/** On phones, covers the field and opens the picker in a dialog. Its text is for screen readers. */
const Cover = styled.button`
  position: absolute;
  inset: 0;
  width: 100%;
  border: 0;
  background: none;
  cursor: pointer;

  &:focus-visible {
    border-radius: 0.375rem;
    outline: 2px solid var(--accent);
    outline-offset: 2px;
  }

  span {
    ${visuallyHidden}
  }
`;
