import { faPenToSquare } from '@fortawesome/free-solid-svg-icons';
import { usePrepareEditor } from 'app/_components/FormElements/PenwickEditor/CustomEditor';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled } from 'lib/styling';
import { useRef } from 'react';
import { flushSync } from 'react-dom';
import { IconButton } from '../IconButton';
import { AttachmentButton } from './AttachmentButton';
import { ChatFormatTextInput } from './ChatFormatTextInput';
import { useChatInputContext } from './ChatInputContext';
import { ChatPlainTextInput } from './ChatPlainTextInput';

interface ChatTextInputProps {
  showAttachmentButton?: boolean;
  /** Focuses the input, with the caret at the end, as soon as it is ready. */
  takesFocus?: boolean;
}

/** The plain or the formatted input, with its buttons on the left. */
export function ChatTextInput({ showAttachmentButton, takesFocus }: ChatTextInputProps) {
  const input = useChatInputContext();
  const latest = useLatest(input);
  const row = useRef<HTMLDivElement>(null);
  const { translate } = useTranslation();
  const prepareEditor = usePrepareEditor();
  const focusInput = () => latest.current.inputRef.current?.focus();

  /** Until the editor can take the keys, the plain input does. */
  const toggleFormat = useSingleFlight(async () => {
    focusInput();
    if (!latest.current.formatMode) await prepareEditor();
    const hasFocus = row.current?.contains(document.activeElement);
    flushSync(() => latest.current.toggleFormatMode());
    if (hasFocus) focusInput();
  });

  const Input = input.formatMode ? ChatFormatTextInput : ChatPlainTextInput;
  return (
    <Row ref={row}>
      <Input takesFocus={takesFocus} />
      <Buttons>
        {showAttachmentButton && <AttachmentButton />}
        {input.canUnformat && (
          <IconButton
            icon={faPenToSquare}
            title={translate(input.formatMode ? 'chat_unformat' : 'chat_format')}
            isPrimary={input.formatMode}
            onClick={toggleFormat}
          />
        )}
      </Buttons>
    </Row>
  );
}

/** On the left, but behind the input for Tab. */
const Buttons = styled.div`
  grid-area: 1 / 1;
  @media ${({ theme }) => theme.mediaBreakpoints.low} {
    display: flex;
    align-self: end;
  }
`;

const Row = styled.div`
  display: grid;
  grid-template-columns: auto minmax(0, 1fr);
  flex: 1;
  gap: 0.375rem;
  min-width: 0;
`;
