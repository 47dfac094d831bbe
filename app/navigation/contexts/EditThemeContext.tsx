import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

export const ModeType = { view: 'view', edit: 'edit' } as const;
export type ModeType = (typeof ModeType)[keyof typeof ModeType];

interface EditThemeContextValue {
  mode: ModeType;
  toggleMode: () => void;
}

const EditThemeContext = createContext<EditThemeContextValue | null>(null);

/** Whether a super administrator is choosing which elements of the screens the members see. */
export function EditThemeContextProvider({ children }: { children: ReactNode }) {
  const [mode, setMode] = useState<ModeType>(ModeType.view);
  const value = useMemo(
    () => ({
      mode,
      toggleMode: () =>
        setMode((current) => (current === ModeType.view ? ModeType.edit : ModeType.view)),
    }),
    [mode],
  );
  return <EditThemeContext value={value}>{children}</EditThemeContext>;
}

export const useEditThemeContext = () => useContext(EditThemeContext);
