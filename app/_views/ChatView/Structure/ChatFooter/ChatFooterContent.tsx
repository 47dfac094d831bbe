import { keyframes } from '@emotion/react';
import { faPaperPlane } from '@fortawesome/free-solid-svg-icons';
import { KEEP_CLEAR } from 'app/_components/ToastNotifications/keepClear';
import { announced } from 'app/_helpers/announce';
import { useHistory } from 'app/_helpers/history';
import { isTypingOutside } from 'app/_helpers/isFocusLost';
import { actsByKeyboard } from 'app/_helpers/keepFocus';
import { useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { hasFlag } from 'app/navigation/HeaderNav/searchUrl';
import { isMobileDevice } from 'lib/device';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { Button } from 'lib/ui';
import { useCallback, useEffect, useMemo, useSyncExternalStore } from 'react';
import { useFooterResize } from '../../FooterResizeContext';
import { htmlToText } from '../messageText';
import { useChatInputContext } from './ChatInputContext';
import { ChatTextInput } from './ChatTextInput';
import { RemoteTypingUsers } from './RemoteTypingUsers';
import type { UnsentText } from './UnsentText';

/** Whoever opens the chat by keyboard, or has just created it, can write at once. */
function useFocusOnArrival() {
  const { inputRef } = useChatInputContext();
  const { location } = useHistory();
  const takesFocus = useMemo(
    () => !isTypingOutside('main') && (actsByKeyboard() || hasFlag(location, 'isNew')),
    [location],
  );
  // The chat may have been open already.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each navigation is an arrival
  useEffect(() => {
    if (takesFocus) inputRef.current?.focus();
  }, [location, takesFocus, inputRef]);
  return takesFocus;
}

export function ChatFooterContent({ unsent }: { unsent: UnsentText }) {
  const { disabled } = useChatInputContext();
  const takesFocus = useFocusOnArrival();
  const { setFooterHeight } = useFooterResize();
  const isMobile = isMobileDevice();
  const reportHeight = useCallback(
    (panel: HTMLDivElement) => {
      const observer = new ResizeObserver(() => setFooterHeight(panel.offsetHeight));
      observer.observe(panel);
      return () => observer.disconnect();
    },
    [setFooterHeight],
  );
  return (
    // Whoever has emptied the input may have given up that message, but not the next.
    <Panel ref={reportHeight} onBlur={() => unsent.restore()} {...KEEP_CLEAR}>
      <InputRow>
        <ChatTextInput showAttachmentButton takesFocus={takesFocus} />
        {!isMobile && <SendButton />}
      </InputRow>
      <ReturnedMessages unsent={unsent} />
      <StatusRow>
        <RemoteTypingUsers />
        {isMobile ? <SendButton /> : !disabled && <Instructions />}
      </StatusRow>
    </Panel>
  );
}

/** What comes into the input once that is free. */
function ReturnedMessages({ unsent }: { unsent: UnsentText }) {
  const messages = useSyncExternalStore(unsent.subscribe, unsent.getReturned);
  const label = useTranslate({ id: 'chat_not_sent' });
  if (!messages.length) return null;
  return (
    <Returned>
      <span ref={announced}>{label}</span>
      <Texts aria-label={label} tabIndex={0}>
        {messages.map(({ uuid, html }) => (
          <li key={uuid}>{htmlToText(html)}</li>
        ))}
      </Texts>
    </Returned>
  );
}

function SendButton() {
  const { disabled, sendMessage } = useChatInputContext();
  return (
    <Button
      width="fit-content"
      rightIcon={faPaperPlane}
      aria-label={useTranslate({ id: 'send_chat_message' })}
      disabled={disabled}
      // Leave the focus in the input, or a phone would close its keyboard.
      onMouseDown={(event) => event.preventDefault()}
      onClick={() => sendMessage()}
    />
  );
}

function Instructions() {
  const { translate } = useTranslation();
  return (
    <Hints>
      <span>
        <b>{translate('chat_key_send')}</b>&nbsp;{translate('chat_to_send')}
      </span>
      <span>
        <b>{translate('chat_key_new_line')}</b>&nbsp;{translate('chat_to_new_line')}
      </span>
    </Hints>
  );
}

const Panel = styled.div`
  position: relative;
  z-index: 1;
  flex: none;
  box-sizing: border-box;
  max-height: 35rem;
  margin-top: auto;
  padding: 0.75rem 0.75rem max(0.375rem, env(safe-area-inset-bottom)) 0.375rem;
  border-top: 1px solid ${neutral(200)};
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.darkUpward};
  @media ${({ theme }) => theme.mediaBreakpoints.low} {
    display: flex;
    flex-wrap: wrap;
    align-items: flex-end;
    gap: 0.5rem;
    padding-block: 0.25rem;
  }
`;

const InputRow = styled.div`
  display: flex;
  flex: 1;
  min-width: 0;
  align-items: flex-end;
  gap: 0.5rem;
`;

const Returned = styled.div`
  margin: 0.375rem 0 0 2.625rem;
  color: ${neutral(600)};
  font-size: 0.875rem;

  @media ${({ theme }) => theme.mediaBreakpoints.low} {
    order: 1;
    width: 100%;
    margin-top: 0;
  }
`;

const Texts = styled.ol`
  max-height: 5rem;
  margin: 0;
  padding: 0;
  overflow: hidden auto;
  list-style: none;
  > li {
    overflow: hidden;
    text-overflow: ellipsis;
    white-space: nowrap;
  }
`;

const StatusRow = styled.div`
  display: flex;
  align-items: center;
  gap: 1rem;
  margin: 0.375rem 0 0 2.625rem;
  color: ${neutral(500)};
  font-size: 0.75rem;
  line-height: 1rem;
  @media ${({ theme }) => theme.mediaBreakpoints.low} {
    margin: 0;
    > :not(button) {
      display: none;
    }
  }
`;

const fadeIn = keyframes`from { opacity: 0; }`;

/** The hints give way to the typing line: one that doesn't fit wraps out of sight. */
const Hints = styled.div`
  display: flex;
  flex: 1 1 0;
  flex-wrap: wrap;
  justify-content: flex-end;
  column-gap: 1rem;
  height: 1rem;
  overflow: hidden;
  white-space: nowrap;
  animation: ${fadeIn} 0.2s;
`;
