import { useEffect, useEffectEvent, useState } from 'react';
import { BaseExpandableBox, type ExpandableBoxProps } from './BaseExpandableBox';

type Props = ExpandableBoxProps & {
  /** Called with the state on mount, and after each change. */
  onOpen?: (isOpen: boolean) => void;
};

/** Its children are unmounted while it is closed. Fields of a form belong in an accordion. */
export function ExpandableBox({ onOpen, ...props }: Props) {
  const [isExpanded, setExpand] = useState(!!props.openedOnMount);
  const report = useEffectEvent((isOpen: boolean) => void onOpen?.(isOpen));
  useEffect(() => report(isExpanded), [isExpanded]);

  return <BaseExpandableBox {...props} isExpanded={isExpanded} setExpand={setExpand} />;
}
