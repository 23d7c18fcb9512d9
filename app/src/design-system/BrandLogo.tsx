import { Assets } from '@zenta/core';
import { Drawing, type DrawingProps } from './Drawing';

export function BrandLogo(props: DrawingProps) {
  return <Drawing drawing={Assets.logo} {...props} />;
}

/** The white name without its disc, at the place that it has in the logo. */
export function BrandLettering(props: DrawingProps) {
  return <Drawing drawing={Assets.logoLettering} {...props} />;
}
