import { pickContrasting, TEXT_CONTRAST } from './contrast';
import { readableOn } from './readableOn';
import type { Theme } from './theme';

/** On any background, either white or black is readable. */
const onBrand = (background: string, text: string) =>
  pickContrasting([text, '#ffffff', '#000000'], background, TEXT_CONTRAST);

/**
 * An organisation may save any colours, even white text on white. Moves text away from what is
 * behind it where needed, so that nobody is locked out. Other themes are returned as they are.
 */
export function withReadableText(theme: Theme): Theme {
  const { neutral, white, primary, derivedSecondary } = theme.color;
  const text = readableOn(white, neutral[600]);
  const behindText = (shade: string) =>
    pickContrasting([readableOn(text, shade), white], text, TEXT_CONTRAST);
  const readable = {
    ...neutral,
    50: behindText(neutral[50]),
    100: behindText(neutral[100]),
    500: readableOn(white, neutral[500]),
    600: text,
    700: readableOn(white, neutral[700]),
  };
  return {
    ...theme,
    color: {
      ...theme.color,
      neutral: readable,
      primaryText: onBrand(primary, theme.color.primaryText),
      derivedSecondaryText: onBrand(derivedSecondary, theme.color.derivedSecondaryText),
    },
  };
}
