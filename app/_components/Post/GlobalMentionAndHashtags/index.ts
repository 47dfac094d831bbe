export { GlobalHashtag } from './GlobalHashtag';
export { GlobalMention } from './GlobalMention';
export { GlobalMentionAndHashtagContextProvider } from './GlobalMentionContext';
