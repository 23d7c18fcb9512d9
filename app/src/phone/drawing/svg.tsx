import type { JSXElementConstructor } from 'react';
import { G as NativeG, Path as NativePath, Svg as NativeSvg } from 'react-native-svg';
import type { GroupProps, PathProps, SvgProps } from './svg.types';

export const Svg: JSXElementConstructor<SvgProps> = NativeSvg;
export const G: JSXElementConstructor<GroupProps> = NativeG;
export const Path: JSXElementConstructor<PathProps> = NativePath;
