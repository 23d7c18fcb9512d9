import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import type { AccordionHandle } from '#app/design-system/folding/AccordionDropdown';
import type { Path } from '#app/design-system/form/paths';
import { useFieldManager } from '#app/design-system/form/useFieldManager';
import { useScroll } from '#app/design-system/hooks/useScroll';
import type { PassengerRow } from '../contactValues';

// The row that was open has folded by then, and this one has moved up by its height.
const SETTLED_MS = 250;

export type OpenedAccordion = { openedAccordionId: string; setOpenedAccordionId(id: string): void };

type Options = OpenedAccordion & { paths: Path<PassengerRow>; id: string; awaitsChoice: boolean };

/** A refused submit opens each row in error. Of the other rows, one is open at a time. */
export function useRowAccordion({
  paths,
  id,
  awaitsChoice,
  openedAccordionId,
  setOpenedAccordionId,
}: Options) {
  const ref = useRef<AccordionHandle>(null);
  const touchableRef = useRef<View>(null);
  const pickerRef = useRef<View>(null);
  const isShowingErrors = useRef(false);
  const [isOpen, setOpen] = useState(false);
  const { scrollToElement } = useScroll(touchableRef);

  const showErrors = () => {
    isShowingErrors.current = true;
    ref.current?.openAccordion();
    isShowingErrors.current = false;
  };
  const field = useFieldManager(paths, showErrors, pickerRef, awaitsChoice);

  const onChange = (open: boolean) => {
    setOpen(open);
    // No row may fold while the form scrolls to its first error.
    if (!open || isShowingErrors.current) return;
    setOpenedAccordionId(id);
    setTimeout(() => scrollToElement(), SETTLED_MS);
  };

  // Not when the last error goes: the traveller is still typing in the row then.
  const makeWayFor = useEffectEvent((opened: string) => {
    if (opened !== id && !field.errorMessage) ref.current?.closeAccordion();
  });
  useEffect(() => makeWayFor(openedAccordionId), [openedAccordionId]);

  return { field, pickerRef, isOpen, accordionProps: { ref, touchableRef, onChange } };
}
