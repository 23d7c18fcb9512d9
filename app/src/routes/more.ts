/**
 * Two route maps for the traffic news and the More area, in which no screen takes parameters.
 */
export type TrafficInfoRoutes = { TrafficInfo: undefined };

export type MoresRoutes = {
  MoreView: undefined;
  Settings: undefined;
  Notification: undefined;
  Language: undefined;
  LegalInformation: undefined;
};
