/*
 * Reports a click, with $userClickInfo in place of TrackUser's screen. The camelCase variables are
 * mapped here to the server's snake_case arguments.
 */
import { graphql, mutationHook } from '../graphql';

export const TRACK_USER_CLICK_MUTATION = graphql(`
  mutation TrackUserClick(
    $generalTrackingInfo: GeneralTrackingInfo!
    $userTrackingInfo: UserTrackingInfo!
    $userClickInfo: UserClickInfo!
  ) {
    trackUserClick(
      general_tracking_info: $generalTrackingInfo
      user_tracking_info: $userTrackingInfo
      user_click_info: $userClickInfo
    )
  }
`);

export const useTrackUserClickMutation = mutationHook(TRACK_USER_CLICK_MUTATION);
