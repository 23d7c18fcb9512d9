import { useState } from 'react';
import { useAccessibleRef } from '#app/design-system/accessibility/focus';

export type ModifyOverlay = ReturnType<typeof useModifyOverlay>;

/** Whether the search form is open. Closing it gives the focus back to what opened it. */
export function useModifyOverlay() {
  const [isOpen, setOpen] = useState(false);
  const { accessibleRef, setAccessibleFocus } = useAccessibleRef();

  return {
    isOpen,
    openerRef: accessibleRef,
    open: () => setOpen(true),
    close() {
      setOpen(false);
      setAccessibleFocus();
    },
  };
}
