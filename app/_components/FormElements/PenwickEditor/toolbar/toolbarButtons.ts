/*
 * Works out which buttons each toolbar size shows directly and which it keeps behind a "more"
 * button. The source is either the organisation's layout or the default one. Its groups lose the
 * buttons of disabled features and form the large toolbar; the small one is then built from the
 * mobile lists plus whatever the large one has left over. Both end up as records keyed by group.
 */
import type {
  ButtonGroup,
  PenwickSettings,
} from 'app/vantor/hooks/settings/query/usePenwickSettings';
import type { PluginConfig } from '../PenwickEditorProps';

interface ToolbarGroup extends ButtonGroup {
  /**
   * Counts from the start of `buttons`; the rest are hidden, so the order of the names decides
   * what is shown.
   */
  buttonsVisible: number;
  buttonGroupKey: string;
}

export type ToolbarLayout = Record<string, ToolbarGroup>;

const DEFAULT_PENWICK_BUTTONS = {
  allButtons: {
    moreText: {
      buttons: ['bold', 'italic', 'underline', 'strikeThrough', 'subscript', 'superscript'],
      buttonsVisible: 3,
    },
    moreRich: {
      buttons: [
        'fontSize',
        'insertLink',
        'insertImage',
        'textColor',
        'backgroundColor',
        'clearFormatting',
      ],
      buttonsVisible: 3,
    },
    moreParagraph: {
      buttons: [
        'formatOL',
        'formatUL',
        'alignLeft',
        'alignCenter',
        'alignRight',
        'alignJustify',
        'indent',
        'outdent',
      ],
      buttonsVisible: 2,
    },
    moreMisc: {
      buttons: [
        'html',
        'emojiButton',
        'undo',
        'redo',
        'insertHR',
        'insertCodeButton',
        'insertTable',
      ],
      buttonsVisible: 2,
      align: 'right',
    },
  },
  mobileButtons: {
    left: ['bold', 'italic', 'fontSize', 'insertLink', 'insertImage', 'formatUL'],
    right: ['html'],
  },
};

const MIN_LARGE_WIDTH = 560;

/**
 * A width of 559 gives `small`, 560 gives `large`. The results match the keys that
 * `getToolbarButtons` returns.
 */
export const toolbarSizeOf = (width: number) => (width < MIN_LARGE_WIDTH ? 'small' : 'large');

/** Drops the buttons of disabled features. A hidden button does not move up in their place. */
function filterEnabledButtons(
  buttons: string[],
  buttonsVisible: number,
  { emojiEnabled = true, imageEnabled = true }: PluginConfig,
) {
  const isEnabled = (name: string) =>
    (emojiEnabled || name !== 'emojiButton') && (imageEnabled || name !== 'insertImage');
  // The count is taken from the unfiltered list. With images off, the first three of `moreRich`
  // leave two, and `textColor` stays hidden.
  return {
    buttons: buttons.filter(isEnabled),
    buttonsVisible: buttons.slice(0, buttonsVisible).filter(isEnabled).length,
  };
}

const toLayout = (groups: ToolbarGroup[]): ToolbarLayout =>
  Object.fromEntries(groups.map((group) => [group.buttonGroupKey, group]));

/** The toolbar for each size. An organisation's layout only counts if it defines both. */
export function getToolbarButtons(
  pluginConfig: PluginConfig,
  customSettings?: PenwickSettings | null,
) {
  const { allButtons, mobileButtons } = customSettings ?? {};
  // An empty object counts as defined too. Empty `mobileButtons` would put every button behind
  // "more" in the small toolbar.
  const source =
    allButtons && mobileButtons ? { allButtons, mobileButtons } : DEFAULT_PENWICK_BUTTONS;
  // A group without `buttonsVisible` shows all its buttons.
  const group = (
    buttonGroupKey: string,
    { buttons = [], buttonsVisible = buttons.length, align }: ButtonGroup,
  ) => ({
    ...filterEnabledButtons(buttons, buttonsVisible, pluginConfig),
    align,
    buttonGroupKey,
  });

  const large = Object.entries(source.allButtons).map(([key, buttons]) => group(key, buttons));
  const { left = [], right = [] } = source.mobileButtons;
  // Taken from the filtered groups, hidden buttons included. With the default layout and every
  // feature on, 20 of the 27 buttons are left over.
  const others = large
    .flatMap(({ buttons }) => buttons)
    .filter((name) => !left.includes(name) && !right.includes(name));
  // Only those in `right` count as visible, so the others follow them behind "more".
  const small = [
    group('moreLeft', { buttons: left }),
    group('moreMisc', {
      buttons: [...right, ...others],
      buttonsVisible: right.length,
      align: 'right',
    }),
  ];
  return { small: toLayout(small), large: toLayout(large) };
}
