import Tribute from '@redmine-ui/tributejs';
import { isComposing } from 'app/_helpers/isComposing';
import { closest } from '../blocks';
import type { Collection, Suggestion } from './collections';
import './menu.css';

export interface SuggestionMenu {
  /** Whether suggestions are showing. Enter then belongs to the menu. */
  readonly isActive: boolean;
}

interface MenuOptions {
  collections: Collection[];
  /** The list's accessible name. */
  label: string;
  /** Called after a pick has changed the content. */
  onInserted: () => void;
}

const NO_ROLE = { role: null, ariaLabel: null };
let menuCount = 0;

/**
 * Attaches the suggestion menu to an editing area. Tribute finds the trigger, renders and places
 * the menu and inserts the pick. The listeners are ours: Tribute's own wait for `keyup`, keep the
 * first trigger while the menu is open, and allow spaces after either all triggers or none.
 */
export function attachMenu(element: HTMLElement, { collections, label, onInserted }: MenuOptions) {
  const id = `suggestions-${++menuCount}`;
  // Outside the editor, whose frame would clip the menu.
  const menuContainer = document.body.appendChild(document.createElement('div'));
  const tribute: Tribute<Suggestion> = new Tribute<Suggestion>({
    menuContainer,
    allowSpaces: true,
    replaceTextSuffix: '',
    collection: collections.map(({ trigger, values }) => ({
      trigger,
      values(text, render) {
        const opening = tribute.current;
        values(text, (suggestions) => {
          // Late values must not land in a menu that was opened since.
          if (tribute.current !== opening) return;
          render(suggestions);
          syncAria();
        });
      },
      selectTemplate: (item) => item?.original.pick() ?? '',
      menuItemTemplate: (item) => item.original.row(),
      // Without a template the menu would close, and ignore values that arrive later.
      noMatchTemplate: () => '<li hidden></li>',
      lookup: () => '',
      searchOpts: { skip: true },
      containerClass: 'suggestion-menu',
      selectClass: 'highlight',
      itemClass: '',
      fillAttr: '',
      loadingItemTemplate: null,
      menuShowMinLength: 0,
    })),
  });
  const count = () => (tribute.isActive ? (tribute.current.filteredItems?.length ?? 0) : 0);
  /** The trigger that Escape was pressed on. Typing on doesn't reopen its menu. */
  let dismissed: { node: Node; position: number } | undefined;

  function syncAria() {
    const list = tribute.menu.element;
    Object.assign(menuContainer, count() ? { role: 'region', ariaLabel: label } : NO_ROLE);
    if (!list || !count()) {
      element.removeAttribute('aria-controls');
      element.removeAttribute('aria-activedescendant');
      return;
    }
    Object.assign(list, { id, role: 'listbox', ariaLabel: label, tabIndex: 0 });
    list.firstElementChild?.setAttribute('role', 'presentation');
    list.querySelectorAll('li').forEach((row, index) => {
      const ariaSelected = String(index === tribute.menu.selected);
      Object.assign(row, { id: `${id}-${index}`, role: 'option', ariaSelected });
    });
    element.setAttribute('aria-controls', id);
    element.setAttribute('aria-activedescendant', `${id}-${tribute.menu.selected}`);
  }

  function triggerAtCaret() {
    const node = getSelection()?.anchorNode;
    if (!(node instanceof Text) || closest(node, '.fr-tribute, pre')) return;
    tribute.range.element = element;
    const info = tribute.range.getTriggerInfo(false, false, true, true);
    const index = collections.findIndex(({ trigger }) => trigger === info?.mentionTriggerChar);
    if (!info || !collections[index]?.accepts(info.mentionText ?? '')) return;
    return { node, position: info.mentionPosition, info, collection: tribute.collection[index] };
  }

  function onInput() {
    const found = triggerAtCaret();
    if (found?.node !== dismissed?.node || found?.position !== dismissed?.position) {
      dismissed = undefined;
    }
    if (!found || found.collection !== tribute.current.collection) tribute.hideMenu();
    if (!found || dismissed) return;
    tribute.current.element = element;
    tribute.current.collection = found.collection;
    tribute.current.updateSelection(found.info);
    tribute.showMenuFor(element, true);
    tribute.menu.setActiveLi(0);
  }

  function onKeyDown(event: KeyboardEvent) {
    if (isComposing(event)) return;
    if (['ArrowLeft', 'ArrowRight', 'Home', 'End'].includes(event.key)) tribute.hideMenu();
    // Select all, for one, leaves the trigger without an input event.
    if (count() && !triggerAtCaret()) tribute.hideMenu();
    if (!count()) return;
    switch (event.key) {
      case 'Enter':
      case 'Tab':
        tribute.current.selectItemAtIndex(String(tribute.menu.selected), event);
        tribute.hideMenu();
        break;
      case 'ArrowUp':
        tribute.menu.up(count());
        break;
      case 'ArrowDown':
        tribute.menu.down(count());
        break;
      case 'Escape':
        dismissed = triggerAtCaret();
        tribute.hideMenu();
        break;
      default:
        return;
    }
    event.preventDefault();
    event.stopImmediatePropagation();
    syncAria();
  }

  function followCaret({ target }: Event) {
    if (count() && target !== tribute.menu.element) tribute.range.positionMenuAtCaret();
  }

  const listeners = new AbortController();
  const options = { signal: listeners.signal, capture: true };
  document.addEventListener('scroll', followCaret, options);
  element.addEventListener('input', onInput, options);
  element.addEventListener('keydown', onKeyDown, options);
  element.addEventListener('blur', () => tribute.hideMenu(), options);
  element.addEventListener('tribute-replaced', onInserted, options);
  element.addEventListener('tribute-active-false', syncAria, options);

  return {
    get isActive() {
      return count() > 0;
    },
    detach() {
      tribute.hideMenu();
      listeners.abort();
      tribute.detach(element);
      menuContainer.remove();
    },
  };
}
