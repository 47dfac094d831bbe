export type Device = 'desktop' | 'phone' | 'tablet';

export interface Place {
  latitude: number;
  longitude: number;
}

/** A member opened the app, a post, a file or a plugin's link. */
export interface Visit {
  kind: 'app' | 'post' | 'file' | 'plugin';
  /** The id of what was opened; 0 for the app. */
  targetId: number;
  memberId: number;
  /** In Unix seconds. */
  at: number;
  device: Device;
  place?: Place;
}
