import { graphql } from 'app/vantor/gql/graphql';

/** How far the member has watched a video. */
export const TRACK_USER_VIDEO_VIEW_TIME = graphql(`
  mutation TrackUserVideoViewTime($input: TrackUserVideoViewTimeInput!) {
    trackUserVideoViewTime(input: $input)
  }
`);
