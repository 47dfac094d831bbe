import type { Attachment } from '../../posts/KnownPost';
import type { AppLinkEntry } from './usePersonalHomefeedApps';

/** The props of all block types; each type reads only its own. */
export interface HomePageBlockProps {
  /** A document of the design editor. */
  designTemplate?: object | null;
  /** The exported design, with its merge tags still in it. */
  htmlTemplate?: string;
  maxCount?: number;
  textContent?: string;
  inlineAttachments?: Attachment[];
  links?: AppLinkEntry[];
  position?: LinksPosition;
}

type LinksPosition = 'space-around' | 'center' | 'flex-start' | 'flex-end';

export interface HomePageBlock {
  id: string;
  /** A `HomePageComponentType`, or one that this client doesn't know. */
  type: string;
  props?: HomePageBlockProps;
}

export interface HomePageOptions {
  isNewDesign: boolean;
  /** Any object puts the page in a card. */
  background: { color?: string } | null;
  content: HomePageBlock[] | null;
}
