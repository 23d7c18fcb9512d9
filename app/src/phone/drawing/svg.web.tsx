// A browser renders static SVG by itself, which keeps a library out of the startup bundle.
import { unstable_createElement as createElement } from 'react-native-web';
import type { GroupProps, PathProps, SvgProps } from './svg.types';

export const Svg = (props: SvgProps) => createElement('svg', props);
export const G = (props: GroupProps) => <g {...props} />;
export const Path = (props: PathProps) => <path {...props} />;
