import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import type { KeyboardEvent, Ref } from 'react';

interface CodeViewProps {
  ref: Ref<HTMLTextAreaElement>;
  code: string;
  onChange: (code: string) => void;
}

/** Tab indents. Shift+Tab still moves the focus, so that the keyboard is not trapped. */
function indentOnTab(event: KeyboardEvent) {
  if (event.key !== 'Tab' || event.shiftKey) return;
  event.preventDefault();
  // Unlike setting the value, this keeps the textarea's undo history.
  document.execCommand('insertText', false, '\t');
}

/** The HTML source. An invisible copy under the textarea gives it its height and line numbers. */
export function CodeView({ ref, code, onChange }: CodeViewProps) {
  const label = useTranslate({ id: 'editor_code_view' });
  const keys = useTranslate({ id: 'editor_code_view_keys' });
  return (
    <Box>
      <Lines aria-hidden>
        {code.split('\n').map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is identified by its number
          <div key={index}>{line}</div>
        ))}
      </Lines>
      <textarea
        ref={ref}
        aria-label={label}
        aria-description={keys}
        spellCheck={false}
        autoCapitalize="off"
        value={code}
        onChange={({ target }) => onChange(target.value)}
        onKeyDown={indentOnTab}
      />
    </Box>
  );
}

const Box = styled.div`
  display: grid;
  flex: 1 0 auto;
  grid-template-columns: minmax(0, 1fr);
  background: linear-gradient(to right, ${neutral(50)} 2.25rem, transparent 0);

  & > * {
    grid-area: 1 / 1;
    margin: 0;
    padding: 0.5rem 2rem 0.5rem 2.75rem;
    font: 0.8125rem / 1.25rem 'Source Code Pro', monospace;
    tab-size: 2;
    white-space: pre-wrap;
    overflow-wrap: break-word;
  }
  textarea {
    position: relative;
    overflow: hidden;
    border: 0;
    outline: none;
    background: none;
    color: inherit;
    resize: none;
  }
`;

const Lines = styled.div`
  visibility: hidden;
  counter-reset: line;

  div {
    position: relative;
    min-height: 1.25rem;
    counter-increment: line;
  }
  div::before {
    content: counter(line);
    position: absolute;
    right: calc(100% + 0.75rem);
    visibility: visible;
    color: ${neutral(500)};
    white-space: nowrap;
  }
`;
