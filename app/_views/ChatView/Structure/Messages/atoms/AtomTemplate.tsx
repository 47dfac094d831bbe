/*
 * Chooses the component that draws an attachment by looking up the atom's type in a map.
 */
import type { ChatAtom } from 'app/vantor/hooks/chat/ChatMessage';
import type { ComponentType } from 'react';
import { AtomFileTemplate } from './AtomFileTemplate';
import { AtomImageTemplate } from './AtomImageTemplate';
import { AtomVideoTemplate } from './AtomVideoTemplate';

/**
 * Keys must equal the atom's type exactly, including case. A new kind of attachment needs an entry
 * here.
 */
const atomTemplateMap = new Map<string, ComponentType<{ atom: ChatAtom }>>([
  ['image', AtomImageTemplate],
  ['video', AtomVideoTemplate],
  ['file', AtomFileTemplate],
]);

/** A file attached to a message. Unknown types render nothing. */
export function AtomTemplate({ atom }: { atom: ChatAtom }) {
  const Template = atomTemplateMap.get(atom.type);
  return Template && <Template atom={atom} />;
}
