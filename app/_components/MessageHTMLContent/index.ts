export { MessageHTMLContent, preloadHTMLContent } from './MessageHTMLContent';
