import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { textToHTML } from 'app/_helpers/textToHTML';
import { useTranslate } from 'app/_translate';
import { isMobileDevice } from 'lib/device';
import { isWithinLimit } from 'lib/parseHTML';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import {
  type ClipboardEvent,
  type KeyboardEvent,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import { useOpenAttachFile } from '../../useOpenAttachFile';
import { useChatInputContext } from './ChatInputContext';
import { isSendKey } from './keys';

const PADDING = 8;

export function ChatPlainTextInput({ takesFocus }: { takesFocus?: boolean }) {
  const input = useChatInputContext();
  const { roomId, modelState, changeModelState, sendMessage, onKeyPress } = input;
  const openAttachFile = useOpenAttachFile(roomId);
  const label = useTranslate({ id: 'chat_message' });
  const placeholder = useTranslate({ id: 'chat_placeholder' });
  const ref = useRef<HTMLTextAreaElement>(null);

  // It only grows, so that the messages above don't jump with every send.
  useLayoutEffect(() => {
    const area = ref.current;
    if (!area || !modelState || area.scrollHeight <= area.clientHeight) return;
    area.style.height = `${area.scrollHeight - 2 * PADDING}px`;
  }, [modelState]);

  const focus = useEffectEvent(() => {
    const area = ref.current;
    area?.focus();
    area?.setSelectionRange(area.value.length, area.value.length);
  });
  useImperativeHandle(input.inputRef, () => ({ focus, flush: () => textToHTML(modelState) }));
  useEffect(() => {
    if (takesFocus) focus();
  }, [takesFocus]);

  const onKeyDown = (event: KeyboardEvent) => {
    onKeyPress(event.nativeEvent);
    if (!isSendKey(event)) return;
    event.stopPropagation();
    event.preventDefault();
    void sendMessage();
  };
  const { enqueueError } = useErrorSnackbar();
  const refusal = useTranslate({ id: 'editor_refused_step' });
  const onPaste = (event: ClipboardEvent) => {
    const text = event.clipboardData.getData('text/plain');
    // Readers would get one line of such a text.
    if (!isWithinLimit(textToHTML(modelState + text))) {
      event.preventDefault();
      return enqueueError(refusal);
    }
    const files = [...event.clipboardData.files];
    if (files.length === 0) return;
    event.stopPropagation();
    event.preventDefault();
    openAttachFile(files);
  };
  return (
    <Area
      ref={ref}
      className="chat-input"
      aria-label={label}
      placeholder={placeholder}
      startHeight={isMobileDevice() ? 32 : 60}
      value={modelState}
      onChange={({ target }) => changeModelState(target.value)}
      onKeyDownCapture={onKeyDown}
      onPaste={onPaste}
    />
  );
}

const Area = styled.textarea<{ startHeight: number }>`
  box-sizing: content-box;
  height: ${({ startHeight }) => startHeight}px;
  max-height: min(300px, 40dvh);
  margin: 0;
  padding: ${PADDING}px 0.75rem;
  border: 0;
  border-radius: 0.375rem;
  background: ${neutral(50)};
  color: ${neutral(600)};
  font: 1rem / 1.25rem ${({ theme }) => theme.font.family};
  resize: none;
  transition: height 0.2s;
  @media ${({ theme }) => theme.mediaBreakpoints.low} {
    height: 1.25rem;
  }

  &::placeholder {
    color: ${neutral(500)};
  }
  &:focus-visible {
    outline: 2px solid var(--accent);
    outline-offset: -1px;
  }
`;
