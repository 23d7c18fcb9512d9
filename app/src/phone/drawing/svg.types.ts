import type { PropsWithChildren } from 'react';
import type { AccessibilityProps, ViewProps } from 'react-native';

export type SvgProps = AccessibilityProps &
  Pick<ViewProps, 'style' | 'testID' | 'children'> & {
    width?: number | string;
    height?: number | string;
    viewBox: string;
    preserveAspectRatio?: string;
    /** What "currentColor" stands for. */
    color?: string;
  };

type Paint = {
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  strokeLinecap?: 'round';
  strokeLinejoin?: 'round';
  opacity?: number;
};

export type GroupProps = PropsWithChildren<Paint & { transform?: string }>;
export type PathProps = Paint & { d: string };
