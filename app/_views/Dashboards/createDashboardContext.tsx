// biome-ignore-all lint/correctness/noComponentHookFactories: called once per dashboard, at module level
import { ModalProvider } from 'app/_components/Modals/ModalProvider';
import { type ComponentType, createContext, type ReactNode, use } from 'react';

/**
 * Shares what `useValue` returns with a dashboard's components and dialogs. Returns the wrapper for
 * the page, which gives it a dialog stack inside the context, and the hook that reads the value.
 */
export function createDashboardContext<Value>(useValue: () => Value) {
  const Context = createContext<Value | null>(null);
  const Provider = ({ children }: { children: ReactNode }) => (
    <Context value={useValue()}>{children}</Context>
  );

  const withProvider = (Page: ComponentType) => () => (
    <Provider>
      <ModalProvider>
        <Page />
      </ModalProvider>
    </Provider>
  );

  function useDashboardContext() {
    const value = use(Context);
    if (value === null) throw new Error('A dashboard’s context is read outside its provider');
    return value;
  }

  return [withProvider, useDashboardContext] as const;
}
