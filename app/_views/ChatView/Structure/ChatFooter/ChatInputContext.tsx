import type { EditorHandle } from 'app/_components/FormElements/PenwickEditor/PenwickEditorProps';
import { throttle } from 'app/_helpers/hooks/rateLimit';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { textToHTML } from 'app/_helpers/textToHTML';
import { useNotifyRoomUserIsTypingInRoom } from 'app/vantor/hooks/chat/mutations/useNotifyRoomUserIsTypingInRoom';
import { isWithinLimit } from 'lib/parseHTML';
import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { hasFormatting, htmlToText, isEmpty } from '../messageText';
import { isCharacterKeyPress } from './keys';
import type { UnsentText } from './UnsentText';

const TYPING_THROTTLE_MS = 1000;
const RESET_SIGNAL_MS = 200;

/** One throttle for all composers and rooms. */
const throttledTypingEmit = throttle((notify: () => unknown) => notify(), TYPING_THROTTLE_MS);

interface ChatInputOptions {
  roomId: number;
  /** The initial HTML. If it has formatting, the input starts in formatted mode. */
  textContent: string;
  /** Keeps the text when the input leaves the screen, and messages that were refused. */
  unsent?: UnsentText;
  /** Always gets HTML. If it resolves to false, the text comes back through `unsent`. */
  sendChatMessage: (html: string, uuid?: string) => Promise<boolean> | undefined;
  onKeyPress?: (event: KeyboardEvent) => void;
}

function useChatInput(options: ChatInputOptions) {
  const { roomId, textContent, unsent, sendChatMessage, onKeyPress } = options;
  const { notifyUserIsTypingInRoom } = useNotifyRoomUserIsTypingInRoom({ roomId });
  const [formatMode, setFormatMode] = useState(() => hasFormatting(textContent));
  const [modelState, setModelState] = useState(() =>
    formatMode ? textContent : htmlToText(textContent),
  );
  const [resetModel, setResetModel] = useState(false);
  const inputRef = useRef<EditorHandle>(null);
  /** Without its formatting, such a text could be edited, and a save would lose what it was. */
  const canUnformat = useMemo(() => isWithinLimit(textContent), [textContent]);

  /** In formatted mode, `modelState` lags behind the editor. */
  const readHTML = () =>
    formatMode ? (inputRef.current?.flush() ?? modelState) : textToHTML(modelState);

  const load = (html: string) => {
    const isFormatted = formatMode || hasFormatting(html);
    setFormatMode(isFormatted);
    setModelState(isFormatted ? html : htmlToText(html));
  };
  const latest = useLatest({ readHTML, load });
  // A layout effect, so that the editor is still there to be read when it is cleaned up.
  useLayoutEffect(() => {
    unsent?.open({
      read: () => latest.current.readHTML(),
      write: (html) => latest.current.load(html),
    });
    return () => unsent?.close();
  }, [unsent, latest]);

  const sendMessage = async (html = readHTML()) => {
    if (isEmpty(html)) return;
    const message = unsent?.send(html);
    const delivery = sendChatMessage(html, message?.uuid);
    setModelState('');
    setResetModel(true);
    setTimeout(() => {
      setResetModel(false);
      unsent?.restore();
    }, RESET_SIGNAL_MS);
    const isDelivered = (await delivery) !== false;
    if (message) unsent?.settle(message, isDelivered);
  };

  const toggleFormatMode = () => {
    const html = readHTML();
    setFormatMode(!formatMode);
    // A space at the end would collapse, and the next word join the last one.
    const toParagraph = () => `<p>${html.replace(/ $/, '&nbsp;')}</p>`;
    setModelState(formatMode ? htmlToText(html) : html && toParagraph());
  };

  return {
    roomId,
    /** Plain text in plain mode, HTML in formatted mode. */
    modelState,
    changeModelState(text: string) {
      if (text !== modelState) unsent?.changed();
      setModelState(text);
    },
    formatMode,
    canUnformat,
    toggleFormatMode,
    /** Briefly true after a send, which empties the editor. */
    resetModel,
    setResetModel,
    inputRef,
    disabled: formatMode ? isEmpty(modelState) : !modelState.trim(),
    sendMessage,
    onKeyPress: (event: KeyboardEvent) => {
      onKeyPress?.(event);
      if (isCharacterKeyPress(event)) throttledTypingEmit(notifyUserIsTypingInRoom);
    },
  };
}

const ChatInputContext = createContext<ReturnType<typeof useChatInput> | null>(null);

/** The text being written in the composer, or in a message that is being edited. */
export function ChatInputContextProvider({
  children,
  ...options
}: ChatInputOptions & { children: ReactNode }) {
  return <ChatInputContext value={useChatInput(options)}>{children}</ChatInputContext>;
}

export function useChatInputContext() {
  const context = useContext(ChatInputContext);
  if (!context) throw new Error('A chat input needs a ChatInputContextProvider');
  return context;
}
