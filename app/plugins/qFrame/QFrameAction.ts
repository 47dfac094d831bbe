/** What a framed page may ask of the app. */
export const QFrameAction = { headerUpdate: 'headerUpdate' } as const;
export type QFrameAction = (typeof QFrameAction)[keyof typeof QFrameAction];
