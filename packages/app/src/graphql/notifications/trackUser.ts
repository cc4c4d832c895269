/*
 * Reports a screen with general and user tracking data. trackUser has no selection set because it
 * returns a plain value, not an object.
 */
import { graphql, mutationHook } from '../graphql';

export const TRACK_USER_MUTATION = graphql(`
  mutation TrackUser(
    $generalTrackingInfo: GeneralTrackingInfo!
    $userTrackingInfo: UserTrackingInfo!
    $screen: String!
  ) {
    trackUser(
      general_tracking_info: $generalTrackingInfo
      user_tracking_info: $userTrackingInfo
      screen: $screen
    )
  }
`);

export const useTrackUserMutation = mutationHook(TRACK_USER_MUTATION);
