import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { spaced } from '#app/design-system/styling';

export const Box = spaced(View);

export type BoxProps = ComponentProps<typeof Box>;
