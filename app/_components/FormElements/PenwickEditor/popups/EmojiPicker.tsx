import { pageLanguage } from 'app/_helpers/localDate';
import de from 'emoji-picker-element/i18n/de';
import en from 'emoji-picker-element/i18n/en';
import Picker from 'emoji-picker-element/picker';
import { isDark } from 'lib/storedHTML/colorsOnDark';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { useEffect, useEffectEvent, useRef } from 'react';
import { EMOJI_DATA_URL, GERMAN_EMOJI_DATA_URL } from '../emojiData';

const inEnglish = { dataSource: EMOJI_DATA_URL, i18n: en };
/** Emoji are named, and found, in the same language. */
const inGerman = { dataSource: GERMAN_EMOJI_DATA_URL, i18n: de, locale: 'de' };

export default function EmojiPicker({ onPick }: { onPick: (emoji: string) => void }) {
  const host = useRef<HTMLDivElement>(null);
  const pick = useEffectEvent(onPick);
  useEffect(() => {
    const picker = new Picker(pageLanguage().startsWith('de') ? inGerman : inEnglish);
    picker.addEventListener('emoji-click', ({ detail }) => detail.unicode && pick(detail.unicode));
    host.current?.append(picker);
    const frame = requestAnimationFrame(() =>
      picker.shadowRoot?.querySelector('input')?.focus({ preventScroll: true }),
    );
    return () => {
      cancelAnimationFrame(frame);
      picker.remove();
    };
  }, []);
  return <Host ref={host} />;
}

const Host = styled.div`
  height: 100%;

  emoji-picker {
    --background: ${neutral(600)};
    --border-size: 0;
    --button-active-background: ${neutral(500)};
    --button-hover-background: ${neutral(500)};
    --category-font-color: ${white};
    --emoji-size: 1rem;
    --indicator-color: ${white};
    --input-border-color: ${neutral(400)};
    --input-border-radius: 0.375rem;
    --input-font-color: ${white};
    --input-font-size: 0.875rem;
    --input-placeholder-color: ${neutral(200)};
    --num-columns: 9;
    --outline-color: ${white};
    width: 100%;
    height: 100%;
    color: ${white};
    color-scheme: ${(props) => (isDark(neutral(600)(props)) ? 'dark' : 'light')};
  }
`;
