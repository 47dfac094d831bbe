/*
 * Carries the room id from `ChatView` down; without a provider it is null.
 */
import { createContext, useContext } from 'react';

const RoomContext = createContext<{ roomId: number | null }>({ roomId: null });

export const RoomContextProvider = RoomContext.Provider;

/** The open chat. */
export const useRoomContext = () => useContext(RoomContext);
