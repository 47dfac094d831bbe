/** "wip" means that no type has been chosen yet. */
export type InjectableScriptType =
  | 'intercomChat'
  | 'facebookPixel'
  | 'googlePixel'
  | 'adTaxi'
  | 'upscope'
  | 'genericUrl'
  | 'skyslope'
  | 'wip';

/** The keys of all script types: choosing another type keeps those of the previous one. */
export interface InjectableScriptOptions {
  type: InjectableScriptType;
  intercomAppId: string;
  /** The member's identity in the chat widget. Only the server sets these two. */
  email: string;
  userHash: string;
  pixelId: string | number;
  siteId: string | number;
  upscopeId: string | number;
  clientId: string | number;
  url: string;
  tagId: string;
}
