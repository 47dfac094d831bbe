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
  /** Id prefix that links entries and panels for screen readers. */
  baseId?: string;
}

/** State shared by a bar and its panels. Tabs and toggles each have their own, so they can nest. */
export const createSelectionContext = (warning: string) =>
  createContext<Selection>({
    selectedIndex: 0,
    setSelectedIndex: () => console.warn(warning),
  });

interface InContext {
  context: Context<Selection>;
}

export interface SelectionProviderProps {
  /** Overrides the member's selection whenever it changes. */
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
  /** Only hides the content when another entry is selected, so that it keeps what was typed. */
  isKept?: boolean;
  children?: ReactNode;
}

/** Renders its content only while its entry is selected. */
export function SelectionPanel({
  context,
  value,
  isKept,
  children,
}: SelectionPanelProps & InContext) {
  const { selectedIndex, baseId } = useContext(context);
  const isSelected = selectedIndex === value;
  const [wasSelected, setWasSelected] = useState(isSelected);
  if (isSelected && !wasSelected) setWasSelected(true);
  if (!isSelected && !(isKept && wasSelected)) return null;
  return (
    <Panel
      hidden={!isSelected}
      role="tabpanel"
      id={panelId(baseId, value)}
      aria-labelledby={entryId(baseId, value)}
    >
      {children}
    </Panel>
  );
}

export const entryId = (baseId: string | undefined, index: number) =>
  baseId && `${baseId}entry-${index}`;
export const panelId = (baseId: string | undefined, index: number) =>
  baseId && `${baseId}panel-${index}`;

const Panel = styled.div`
  width: 100%;
  height: 100%;
`;
