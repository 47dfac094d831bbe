/*
 * Shows an editor and a rendered preview side by side. The text is held here as state that feeds
 * both halves, and each change also goes straight to the opener's handler. Closing therefore has
 * nothing to hand back: the button just calls the closing callback.
 */
import { faCompress } from '@fortawesome/free-solid-svg-icons';
import type { PenwickEditorProps } from 'app/_components/FormElements/PenwickEditor/PenwickEditorProps';
import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { useState } from 'react';
import { LeftEditorPane } from './LeftEditorPane';

/** The editor over the whole window, next to a preview of what readers will see. */
export default function FullScreenEditorModalBody({
  closeModal,
  ...editor
}: PenwickEditorProps & { closeModal: () => void }) {
  // Read from the opener's value once, on mounting. From then on this copy leads, and a later
  // change of that value doesn't reach the editor or the preview.
  const [html, setHTML] = useState(editor.value ?? '');
  const previewLabel = useTranslate({ id: 'editor_preview' });
  const minimizeLabel = useTranslate({ id: 'editor_minimize' });
  const onChange = (next: string) => {
    setHTML(next);
    editor.onChange?.(next);
  };
  return (
    <Box>
      <LeftEditorPane {...editor} fullScreen hasDefaultMinHeight value={html} onChange={onChange} />
      <Preview aria-label={previewLabel} tabIndex={0}>
        <Page>
          <MessageHTMLContent textContent={html} />
        </Page>
      </Preview>
      <MinimizeButton type="button" aria-label={minimizeLabel} onClick={closeModal}>
        <Glyph icon={faCompress} />
      </MinimizeButton>
    </Box>
  );
}

const Box = styled.div`
  position: absolute;
  inset: 0.25rem;
  display: flex;
  border: 2px solid ${neutral(600)};
  border-radius: 0.375rem;
`;

/**
 * The zero minimum width lets the preview shrink beside the editor's fixed pane instead of being
 * pushed out by wide content.
 */
const Preview = styled.section`
  flex: 1;
  min-width: 0;
  overflow-y: auto;
`;

const Page = styled.div`
  box-sizing: border-box;
  max-width: 37.5rem;
  margin: 0 auto;
  padding: 1rem;
`;

/**
 * The negative offsets place it over the corner of the frame, where it covers little of the
 * preview.
 */
const MinimizeButton = styled.button`
  position: absolute;
  top: -0.45rem;
  right: -0.45rem;
  display: grid;
  place-items: center;
  width: 2.25rem;
  height: 2.25rem;
  padding: 0;
  border: 2px solid ${white};
  border-radius: 50%;
  background: ${neutral(600)};
  color: ${white};
  font-size: 0.9375rem;
  cursor: pointer;
`;
