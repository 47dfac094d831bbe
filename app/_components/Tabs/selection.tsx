import { styled } from 'lib/styling';
import {
  type Context,
  createContext,
  type ReactNode,
  useContext,
  useId,
  useMemo,
  useState,
} from 'react';

export interface Selection {
  /** Position of the selected entry, from 0. */
  selectedIndex: number;
  setSelectedIndex: (index: number) => void;
  /** Ties entries and panels together for those who hear the screen. */
  baseId?: string;
}

/** What a bar of entries shares with the panels below it. Each family has its own, so that they can nest. */
export const createSelectionContext = (warning: string) =>
  createContext<Selection>({
    selectedIndex: 0,
    setSelectedIndex: () => console.warn(warning),
  });

interface InContext {
  context: Context<Selection>;
}

export interface SelectionProviderProps {
  /** Wins over the member's last choice whenever it changes. */
  defaultSelected?: number;
  children: ReactNode;
}

export function SelectionProvider({
  context: SelectionContext,
  defaultSelected = 0,
  children,
}: SelectionProviderProps & InContext) {
  const [selectedIndex, setSelectedIndex] = useState(defaultSelected);
  const [lastDefault, setLastDefault] = useState(defaultSelected);
  if (lastDefault !== defaultSelected) {
    setLastDefault(defaultSelected);
    setSelectedIndex(defaultSelected);
  }
  const baseId = useId();
  const value = useMemo(
    () => ({ selectedIndex, setSelectedIndex, baseId }),
    [selectedIndex, baseId],
  );
  return <SelectionContext value={value}>{children}</SelectionContext>;
}

export interface SelectionPanelProps {
  /** The position at which the panel shows. */
  value: number;
  children?: ReactNode;
}

/** Holds its content only while its entry is selected. */
export function SelectionPanel({ context, value, children }: SelectionPanelProps & InContext) {
  const { selectedIndex, baseId } = useContext(context);
  if (selectedIndex !== value) return null;
  return (
    <WholePlace
      role="tabpanel"
      id={panelId(baseId, value)}
      aria-labelledby={entryId(baseId, value)}
    >
      {children}
    </WholePlace>
  );
}

export const entryId = (baseId: string | undefined, index: number) =>
  baseId && `${baseId}entry-${index}`;
export const panelId = (baseId: string | undefined, index: number) =>
  baseId && `${baseId}panel-${index}`;

const WholePlace = styled.div`
  width: 100%;
  height: 100%;
`;
