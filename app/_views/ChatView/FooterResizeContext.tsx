import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useMemo,
  useState,
} from 'react';

interface FooterResize {
  /** The composer's measured height in pixels. */
  footerHeight: number;
  setFooterHeight: (height: number) => void;
}

const FooterResizeContext = createContext<FooterResize>({
  footerHeight: 0,
  setFooterHeight: () => {},
});

/** Shares the composer's height with the message list, which takes the rest of the screen. */
export function FooterResizeContextProvider({ children }: { children: ReactNode }) {
  const [footerHeight, setFooterHeight] = useState(0);
  const value = useMemo(() => ({ footerHeight, setFooterHeight }), [footerHeight]);
  return <FooterResizeContext value={value}>{children}</FooterResizeContext>;
}

export const useFooterResize = () => useContext(FooterResizeContext);

/** Passes `footerHeight` to a component as a prop. */
export function withFooterResize<Props extends object>(
  Component: ComponentType<Props & { footerHeight: number }>,
) {
  return function WithFooterResize(props: Props) {
    return <Component {...props} footerHeight={useFooterResize().footerHeight} />;
  };
}
