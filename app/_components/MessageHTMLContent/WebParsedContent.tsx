import { ParsedContent, type StoredContent } from 'lib/storedHTML/ParsedContent';
import { useContentBindings } from './useContentBindings';

/** Stored HTML whose chips and links navigate within the app. */
export function WebParsedContent(content: StoredContent) {
  return <ParsedContent {...content} {...useContentBindings()} />;
}
