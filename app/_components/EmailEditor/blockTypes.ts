/*
 * Lists the blocks that can be added to a design, each with its icon, its label and the values it
 * starts with. The same list serves to name blocks that a design already holds, so an entry's type
 * and slug must match what is stored.
 */
import {
  faAlignLeft,
  faCode,
  faHandPointer,
  faHeading,
  faImage,
  faMinus,
  faPuzzlePiece,
  type IconDefinition,
} from '@fortawesome/free-solid-svg-icons';
import type { PhraseId } from 'app/_translate/PhraseId';
import { type Block, CONTENT_SLUG, isContentBlock, type Values } from './design';

export interface BlockType extends Block {
  label: PhraseId;
  icon: IconDefinition;
  /** The text that a new block starts with. */
  sample?: PhraseId;
  /** Not for home pages, where nothing fills in the placeholder. */
  emailOnly?: boolean;
}

/**
 * The order matters: the first value is what a new content block starts with. `as const` keeps the
 * labels literal, so they can be checked as phrase ids.
 */
export const contentOptions = [
  { label: 'design_app_links', value: '[AppLinks]' },
  { label: 'design_featured_posts', value: '[FeaturedPosts]' },
] as const;

/**
 * Entries that spread this override single keys after it: a heading gets 26px but keeps the 140%
 * line height.
 */
const text: Values = { fontSize: '16px', lineHeight: '140%', textAlign: 'left' };

export const blockTypes: BlockType[] = [
  {
    type: 'heading',
    label: 'design_heading',
    icon: faHeading,
    sample: 'design_heading',
    values: { ...text, fontSize: '26px', headingType: 'h2' },
  },
  { type: 'text', label: 'design_text', icon: faAlignLeft, sample: 'design_sample', values: text },
  { type: 'image', label: 'design_image', icon: faImage, values: { textAlign: 'center' } },
  {
    type: 'button',
    label: 'design_button',
    icon: faHandPointer,
    sample: 'design_button',
    values: {
      ...text,
      textAlign: 'center',
      borderRadius: '6px',
      buttonColors: { color: '#ffffff', backgroundColor: '#3c3e5a' },
    },
  },
  {
    type: 'divider',
    label: 'design_divider',
    icon: faMinus,
    values: {
      border: { borderTopWidth: '1px', borderTopStyle: 'solid', borderTopColor: '#bbbbbb' },
    },
  },
  { type: 'html', label: 'design_html', icon: faCode, values: { html: '' } },
  {
    type: 'custom',
    slug: CONTENT_SLUG,
    label: 'design_content',
    icon: faPuzzlePiece,
    emailOnly: true,
    values: { content_types: contentOptions[0].value },
  },
];

/**
 * A custom block needs the right slug too. One with the slug 'other' finds no entry and is called
 * 'design_unknown_block', where the type alone would have given it the content block's label.
 */
export const labelOf = (block: Block): PhraseId =>
  blockTypes.find(({ type }) => type === block.type && (type !== 'custom' || isContentBlock(block)))
    ?.label ?? 'design_unknown_block';
