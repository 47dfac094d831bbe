import { MessageHTMLContent } from '../_components/MessageHTMLContent/MessageHTMLContent';

/** Renders a plugin's `html` option. Anything but a string counts as empty. */
export function Blurb({ options }: { options?: { html?: unknown } | null }) {
  return <MessageHTMLContent textContent={typeof options?.html === 'string' ? options.html : ''} />;
}
