import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  TrackUserVideoViewTimeMutation,
  TrackUserVideoViewTimeMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** How far the member has watched a video. */
export const TRACK_USER_VIDEO_VIEW_TIME: TypedDocumentNode<
  TrackUserVideoViewTimeMutation,
  TrackUserVideoViewTimeMutationVariables
> = gql`
  mutation TrackUserVideoViewTime($input: TrackUserVideoViewTimeInput!) {
    trackUserVideoViewTime(input: $input)
  }
`;
