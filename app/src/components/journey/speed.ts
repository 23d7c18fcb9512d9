import { type APITypes, Constants } from '@zenta/core';

export type Train = { serviceType?: Pick<APITypes.ServiceType, 'code'> };

export type SpeedColor = 'primary' | 'secondary';

export const isClassicSpeed = ({ serviceType }: Train) =>
  serviceType?.code === Constants.SERVICE_TYPE.CLASSIC_TRAIN;

/** Classic trains are blue, high-speed trains pink. */
export const speedColorOf = (isZentaSlow?: boolean): SpeedColor =>
  isZentaSlow ? 'primary' : 'secondary';
