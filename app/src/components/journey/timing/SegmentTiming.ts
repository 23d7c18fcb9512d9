import { HorizontalTiming } from './HorizontalTiming';
import { VerticalTiming } from './VerticalTiming';

export const SegmentTiming = { Vertical: VerticalTiming, Horizontal: HorizontalTiming };
