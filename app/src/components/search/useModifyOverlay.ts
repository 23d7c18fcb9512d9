import { useState } from 'react';
import { useAccessibleRef } from '../../design-system/accessibility/focus';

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
