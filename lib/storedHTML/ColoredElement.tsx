import { useTheme } from '@emotion/react';
import { neutral } from 'lib/theme/themed';
import {
  type CSSProperties,
  createContext,
  createElement,
  type ElementType,
  type ReactNode,
  useContext,
} from 'react';
import { colorsOnDark, isDark } from './colorsOnDark';

/** The background of the words, where their author chose one. */
const PaperContext = createContext<string | undefined>(undefined);

interface ColoredElementProps {
  type: ElementType;
  style?: CSSProperties;
  children?: ReactNode;
}

/** An element in its author's colours, which stay readable in the dark theme. */
export function ColoredElement({ type, style = {}, ...props }: ColoredElementProps) {
  const themePaper = neutral(100)({ theme: useTheme() });
  const around = useContext(PaperContext) ?? themePaper;
  if (!isDark(themePaper)) return createElement(type, { ...props, style });
  const { paper, color } = colorsOnDark(style as Record<string, string>, around);
  return (
    <PaperContext value={paper}>
      {createElement(type, { ...props, style: { ...style, color } })}
    </PaperContext>
  );
}
