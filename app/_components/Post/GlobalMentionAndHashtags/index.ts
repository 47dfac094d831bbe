export { GlobalHashtag } from './GlobalHashtag';
export { GlobalMention } from './GlobalMention';
