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

/** The background colour inherited from the enclosing elements, if the author set one. */
const BackgroundContext = createContext<string | undefined>(undefined);

interface ColoredElementProps {
  type: ElementType;
  style?: CSSProperties;
  children?: ReactNode;
}

/** Renders an element with author-chosen colours, adjusted to stay readable in the dark theme. */
export function ColoredElement({ type, style = {}, ...props }: ColoredElementProps) {
  const themeBackground = neutral(100)({ theme: useTheme() });
  const around = useContext(BackgroundContext) ?? themeBackground;
  if (!isDark(themeBackground)) return createElement(type, { ...props, style });
  const { surface, color } = colorsOnDark(style as Record<string, string>, around);
  return (
    <BackgroundContext value={surface}>
      {createElement(type, {
        ...props,
        // A copy carries the author's colour, for readers of the light theme.
        'data-color': style.color ?? '',
        style: { ...style, color },
      })}
    </BackgroundContext>
  );
}
