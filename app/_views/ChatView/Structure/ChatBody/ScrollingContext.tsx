import { createContext, useContext } from 'react';

const ScrollingContext = createContext({ scrollToBottom: () => {} });

export const ScrollingContextProvider = ScrollingContext.Provider;

/** Lets anything inside the message list scroll it to its end. */
export const useScrollingContext = () => useContext(ScrollingContext);
