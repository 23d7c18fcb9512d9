export type TrafficInfoRoutes = { TrafficInfo: undefined };

export type MoresRoutes = {
  MoreView: undefined;
  Notification: undefined;
};
