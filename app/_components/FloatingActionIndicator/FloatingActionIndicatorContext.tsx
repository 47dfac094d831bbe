import type { PhraseId } from 'app/_translate';
import type { StyledIcon } from 'lib/icons/iconStyle';
import type { Button } from 'lib/ui';
import {
  type ComponentProps,
  createContext,
  type MouseEventHandler,
  type ReactNode,
  useContext,
  useMemo,
  useState,
} from 'react';

export interface FloatingAction {
  /** The action with the id "save" is disabled while `isSavable` is false. */
  id: string;
  label?: ReactNode;
  icon?: StyledIcon;
  onClick?: MouseEventHandler<HTMLButtonElement>;
  /** Paths on which the action is left out. */
  hideOnPathnameMatch?: string[];
  extraButtonProps?: ComponentProps<typeof Button>;
}

interface FloatingActionSettings {
  /** Translation id of the mode's name. */
  labelId: PhraseId;
  actions: FloatingAction[];
}

interface FloatingActionIndicatorContextValue extends Partial<FloatingActionSettings> {
  setSettings: (settings: FloatingActionSettings) => void;
  isActive: boolean;
  setIsActive: (isActive: boolean) => void;
  isSavable: boolean;
  setIsSavable: (isSavable: boolean) => void;
}

const FloatingActionIndicatorContext = createContext<FloatingActionIndicatorContextValue | null>(
  null,
);

/** Holds the bar's state, which the screen in editing or preview mode sets. */
export function FloatingActionIndicatorContextProvider({ children }: { children: ReactNode }) {
  const [settings, setSettings] = useState<FloatingActionSettings>();
  const [isActive, setIsActive] = useState(false);
  const [isSavable, setIsSavable] = useState(true);
  const value = useMemo(
    () => ({ ...settings, setSettings, isActive, setIsActive, isSavable, setIsSavable }),
    [settings, isActive, isSavable],
  );
  return <FloatingActionIndicatorContext value={value}>{children}</FloatingActionIndicatorContext>;
}

/** Null outside the signed-in layout. */
export const useFloatingActionIndicatorContext = () => useContext(FloatingActionIndicatorContext);
