import Popper from '@mui/material/Popper';
import { useCloseOnBack } from 'app/_helpers/closeOnBack';
import { isComposing } from 'app/_helpers/isComposing';
import { type PhraseId, useTranslate } from 'app/_translate';
import { stackingLevels, styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { Editor } from '../createEditor';
import { focusEditor } from '../selection';

/** What the content of a toolbar popup gets. */
export interface PopupProps {
  editor: Editor;
  customColors?: string[] | null;
  /** Without it, images come from the web only. */
  onImageFiles?: (files: File[]) => void;
  onClose: () => void;
}

interface EditorPopupProps {
  editor: Editor;
  anchor: HTMLElement;
  label: PhraseId;
  placement: 'top' | 'bottom';
  /** Leaves the focus in the text. */
  isPassive?: boolean;
  onClose: () => void;
  children: ReactNode;
}

const MODIFIERS = [
  { name: 'offset', options: { offset: [0, 6] } },
  { name: 'preventOverflow', options: { padding: 8, altAxis: true, tether: false } },
];
const POPPER_OPTIONS = { strategy: 'fixed' } as const;

/** Portalled, so that no dialog or drawer clips it. Escape closes only the popup. */
export function EditorPopup({
  editor,
  anchor,
  label,
  placement,
  isPassive,
  onClose,
  children,
}: EditorPopupProps) {
  const name = useTranslate({ id: label });
  const [box, setBox] = useState<HTMLDivElement | null>(null);
  const close = useEffectEvent(onClose);
  useCloseOnBack(true, onClose);

  useEffect(() => {
    if (!box) return;
    if (!isPassive)
      (box.querySelector<HTMLElement>('input, button') ?? box).focus({ preventScroll: true });
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || isComposing(event)) return;
      event.preventDefault();
      event.stopPropagation();
      focusEditor(editor);
      close();
    };
    const closeIfOutside = (event: Event) => {
      const opener = isPassive && event.type === 'focusin' ? editor.editor : anchor;
      const isOwn = (target: EventTarget) => target === opener || target === box.parentElement;
      if (!event.composedPath().some(isOwn)) close();
    };
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    document.addEventListener('keydown', onKeyDown, options);
    document.addEventListener('pointerdown', closeIfOutside, options);
    document.addEventListener('focusin', closeIfOutside, options);
    return () => listening.abort();
  }, [box, anchor, editor, isPassive]);

  // The popup is at the end of the document, so tabbing out of it has to lead back to the text.
  const exit = (
    // biome-ignore lint/a11y/noNoninteractiveTabindex lint/a11y/noStaticElementInteractions: a focus guard
    <span tabIndex={0} onFocus={() => focusEditor(editor)} />
  );
  return (
    <Layer
      open
      role="dialog"
      aria-label={name}
      anchorEl={anchor}
      placement={placement}
      modifiers={MODIFIERS}
      popperOptions={POPPER_OPTIONS}
    >
      {exit}
      {/* React bubbles events through portals, and this form is not part of the enclosing one. */}
      <Box ref={setBox} tabIndex={-1} onSubmit={(event) => event.stopPropagation()}>
        {children}
      </Box>
      {exit}
    </Layer>
  );
}

const Layer = styled(Popper)`
  z-index: ${stackingLevels.editorPopup};
`;

const Box = styled.div`
  box-sizing: border-box;
  max-width: calc(100vw - 1rem);
  max-height: calc(100dvh - 1rem);
  overflow: auto;
  padding: 0.25rem;
  border: 2px solid ${neutral(600)};
  border-radius: 0.375rem;
  outline: none;
  background: ${neutral(600)};
  color: ${white};
  font-size: 0.875rem;

  & :focus-visible {
    outline: 2px solid ${white};
    outline-offset: 1px;
  }
`;
