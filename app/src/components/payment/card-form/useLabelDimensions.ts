import { useState } from 'react';

type Side = 'left' | 'right';
type Size = { width: number; height: number };

const OTHER = { left: 'right', right: 'left' } as const;
const UNMEASURED: Size = { width: 0, height: 0 };

// What is measured includes the space under the label.
const SPACE_BELOW = 7;

/** Keeps two fields of a row level, although one label may take more lines than the other. */
export function useLabelDimensions() {
  const [labelDimensions, setDimensions] = useState({ left: UNMEASURED, right: UNMEASURED });

  return {
    labelDimensions,
    maxLabelsHeight(side: Side) {
      const tallest = Math.max(labelDimensions[side].height, labelDimensions[OTHER[side]].height);
      return tallest ? tallest - SPACE_BELOW : undefined;
    },
    onLabelDimensionSet: (side: Side) => (size: Size) =>
      setDimensions(known => (known[side] === size ? known : { ...known, [side]: size })),
  };
}
