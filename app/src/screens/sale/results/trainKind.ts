import type { APITypes } from '@zenta/core';

/** The first train decides. */
export const isHighSpeed = ({ segments: [first] }: APITypes.Service) =>
  first?.serviceType?.modality === 'HIGHSPEED_RAIL';
