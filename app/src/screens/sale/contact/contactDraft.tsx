import { createContext, type PropsWithChildren, use, useState } from 'react';
import type { ContactFormValues } from '#app/components/contact/contactValues';

function createDraft() {
  let typed: ContactFormValues | undefined;
  return { keep: (values: ContactFormValues) => void (typed = values), read: () => typed };
}

const DraftContext = createContext<ReturnType<typeof createDraft> | undefined>(undefined);

/** Keeps what was typed in the contact form while the traveller goes back, until the sale is left. */
export function ContactDraftProvider({ children }: PropsWithChildren) {
  const [draft] = useState(createDraft);
  return <DraftContext value={draft}>{children}</DraftContext>;
}

export const useContactDraft = () => use(DraftContext);
