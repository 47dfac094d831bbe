import { faLink, faLinkSlash } from '@fortawesome/free-solid-svg-icons';
import { type PhraseId, Translate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { CONFIG } from 'lib/config';
import { useState } from 'react';
import { closestToCaret, edit, rangeOf } from '../selection';
import { completeUrl } from './completeUrl';
import type { PopupProps } from './EditorPopup';
import {
  PopupButton,
  PopupField,
  PopupForm,
  PopupIconButton,
  PopupRow,
  SubmitButton,
} from './popupParts';

const LINK_STYLES: [className: string, label: PhraseId][] = [
  ['fr-primary', 'editor_link_primary'],
  ['fr-no-underline', 'editor_link_no_underline'],
  ['fr-strong', 'editor_link_thick'],
];

/** Edits the link at the caret, links the selection, or inserts a new link. */
export function LinkForm({ editor, onClose }: PopupProps) {
  const [link] = useState(() => {
    const found = closestToCaret<HTMLAnchorElement>(editor, 'a');
    return found?.contains(rangeOf(editor)?.endContainer ?? null) ? found : undefined;
  });
  const [initialText] = useState(() => link?.textContent ?? rangeOf(editor)?.toString() ?? '');
  const [url, setUrl] = useState(link?.getAttribute('href') ?? '');
  const [text, setText] = useState(initialText);
  const [classes, setClasses] = useState([...(link?.classList ?? [])]);
  const [isRefused, setIsRefused] = useState(false);

  const findOrCreateLinks = (href: string): HTMLElement[] => {
    if (link) return [link];
    if (text === initialText && !editor.s.isCollapsed()) {
      // Unlike Jodit's command, the browser's replaces links that are in the selection.
      editor.nativeExecCommand('createLink', false, href);
      const range = rangeOf(editor);
      const links = [...editor.editor.querySelectorAll('a')];
      return links.filter(
        (anchor) => anchor.getAttribute('href') === href && range?.intersectsNode(anchor),
      );
    }
    const created = document.createElement('a');
    created.textContent = text || url;
    editor.s.insertNode(created);
    return [created];
  };
  const save = () => {
    const href = completeUrl(url);
    if (!href) return setIsRefused(true);
    edit(editor, () => {
      for (const anchor of findOrCreateLinks(href)) {
        anchor.setAttribute('href', href);
        if (text !== initialText) anchor.textContent = text || url;
        if (classes.length) anchor.className = classes.join(' ');
        else anchor.removeAttribute('class');
        editor.s.setCursorAfter(anchor);
      }
    });
    onClose();
  };
  const unlink = () => {
    edit(editor, () => link?.replaceWith(...link.childNodes));
    onClose();
  };
  const toggle = (name: string) =>
    setClasses(
      classes.includes(name) ? classes.filter((other) => other !== name) : [...classes, name],
    );
  const fillInProductLink = () => {
    setUrl(CONFIG.productLink.url);
    setText(text || CONFIG.productLink.text);
  };

  return (
    <PopupForm onSubmit={save}>
      <PopupField
        label="editor_url"
        required
        inputMode="url"
        value={url}
        error={isRefused ? 'editor_invalid_url' : undefined}
        onChange={setUrl}
      />
      <PopupField label="editor_link_text" value={text} onChange={setText} />
      <PopupRow>
        {LINK_STYLES.map(([name, label]) => (
          <PopupButton
            key={name}
            aria-pressed={classes.includes(name)}
            onClick={() => toggle(name)}
          >
            <Translate id={label} />
          </PopupButton>
        ))}
      </PopupRow>
      <PopupRow>
        {link ? (
          <PopupIconButton label="editor_unlink" icon={faLinkSlash} onClick={unlink} />
        ) : (
          <PopupButton onClick={fillInProductLink}>
            <Glyph icon={faLink} />
            {CONFIG.productLink.text}
          </PopupButton>
        )}
        <SubmitButton label={link ? 'editor_update' : 'editor_insert'} />
      </PopupRow>
    </PopupForm>
  );
}
