import { faPenToSquare } from '@fortawesome/free-solid-svg-icons';
import { styled } from 'lib/styling';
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
  const Input = useChatInputContext().formatMode ? ChatFormatTextInput : ChatPlainTextInput;
  return (
    <Row>
      <div>
        {showAttachmentButton && <AttachmentButton />}
        <FormatChangeButton />
      </div>
      <Input takesFocus={takesFocus} />
    </Row>
  );
}

function FormatChangeButton() {
  const { formatMode, toggleFormatMode } = useChatInputContext();
  return (
    <IconButton
      icon={faPenToSquare}
      title={formatMode ? 'UnFormat' : 'Format'}
      isPrimary={formatMode}
      onClick={toggleFormatMode}
    />
  );
}

const Row = styled.div`
  display: grid;
  grid-template-columns: auto minmax(0, 1fr);
  flex: 1;
  gap: 0.375rem;
  min-width: 0;
`;
