import { useFieldChain } from '#app/design-system/form/useFieldChain';
import type { CardUse } from './cardValues';

const FIELDS = ['name', 'cardNumber', 'expirationDate', 'cryptogram'] as const;

export type CardFieldChain = ReturnType<typeof useCardFieldChain>;

/** Of a saved card, only the security code is typed. */
export const useCardFieldChain = (use: CardUse) =>
  useFieldChain(FIELDS, name => use !== 'saved' || name === 'cryptogram');
