import { isTooDeep, MAX_ELEMENTS } from 'lib/parseHTML';
import type { Editor } from './createEditor';

/** Readers parse a text in a page, whose own elements count. */
const [PAGE_ELEMENTS, PAGE_LEVELS] = [3, 2];

const EVERYTHING = {
  subtree: true,
  childList: true,
  characterDataOldValue: true,
  attributeOldValue: true,
};

function takeBack(record: MutationRecord) {
  const { target, oldValue, attributeName, addedNodes, removedNodes, nextSibling } = record;
  if (record.type === 'characterData') (target as CharacterData).data = oldValue ?? '';
  else if (attributeName && oldValue === null) (target as Element).removeAttribute(attributeName);
  else if (attributeName) (target as Element).setAttribute(attributeName, oldValue ?? '');
  for (const node of addedNodes) target.removeChild(node);
  for (const node of removedNodes) target.insertBefore(node, nextSibling);
}

const addsElements = ({ addedNodes }: MutationRecord) =>
  [...addedNodes].some((node) => node instanceof Element);

/**
 * Takes back every step that would make the text more than `parseHTML` reads, since readers would only
 * get its words. An `edit` asks for this with `afterEdit`; anything else is checked when it is over.
 */
export function limitSteps(editor: Editor) {
  const area: HTMLElement = editor.editor;
  const elements = area.getElementsByTagName('*');
  /** What has changed since the last step. */
  let changes: MutationRecord[] = [];
  let selected: StaticRange | undefined;

  function refuseTooMuch() {
    changes.push(...observer.takeRecords());
    if (!changes.some(addsElements)) return;
    const isTooMuch =
      elements.length + PAGE_ELEMENTS > MAX_ELEMENTS || isTooDeep(elements, PAGE_LEVELS);
    if (!isTooMuch) return;
    for (const change of changes.reverse()) takeBack(change);
    observer.takeRecords();
    changes = [];
    if (selected && area.contains(document.activeElement)) {
      const { startContainer, startOffset, endContainer, endOffset } = selected;
      document
        .getSelection()
        ?.setBaseAndExtent(startContainer, startOffset, endContainer, endOffset);
    }
    editor.e.fire('refuseStep');
  }
  const endStep = (records: MutationRecord[] = []) => {
    changes.push(...records);
    refuseTooMuch();
    changes = [];
    const selection = document.getSelection();
    const range = selection?.rangeCount ? selection.getRangeAt(0) : undefined;
    if (range && area.contains(range.commonAncestorContainer)) selected = new StaticRange(range);
  };
  const observer = new MutationObserver(endStep);
  observer.observe(area, EVERYTHING);
  const onSelect = () => endStep(observer.takeRecords());
  document.addEventListener('selectionchange', onSelect);
  editor.e.on('afterEdit', refuseTooMuch);
  editor.e.on('beforeDestruct', () => {
    observer.disconnect();
    document.removeEventListener('selectionchange', onSelect);
  });
}
