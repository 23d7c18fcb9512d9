/** Read by the screen-view tracking, of whichever route is shown. */
export type TrackingParams = { trackingSubKey?: string; funnelType?: string };
