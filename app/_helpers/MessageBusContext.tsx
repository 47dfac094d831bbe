import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';

export const BusMessage = { openDrawer: 'openDrawer' } as const;

export interface Message {
  type: keyof typeof BusMessage;
  params: unknown;
}

interface MessageBus {
  /** What is being broadcast at this moment, or null. */
  message: Message | null;
  sendBusMessage: (message: Message) => void;
}

const LIFETIME = 10;

const MessageBusContext = createContext<MessageBus>({
  message: null,
  sendBusMessage: () =>
    console.warn('You need to enclose your components with MessageBusContextProvider'),
});

/** Broadcasts a short-lived message between components that share no other context. */
export function MessageBusContextProvider({ children }: { children: ReactNode }) {
  const [message, setMessage] = useState<Message | null>(null);
  const sendBusMessage = useCallback((next: Message) => {
    setMessage(next);
    setTimeout(() => setMessage(null), LIFETIME);
  }, []);
  const value = useMemo(() => ({ message, sendBusMessage }), [message, sendBusMessage]);
  return <MessageBusContext value={value}>{children}</MessageBusContext>;
}

export const useMessageBus = () => useContext(MessageBusContext);
