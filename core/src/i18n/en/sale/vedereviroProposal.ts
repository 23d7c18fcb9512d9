import type { vedereviroProposal as french } from '#core/i18n/fr/sale/vedereviroProposal';
import type { Translated } from '#core/i18n/translated';

export const vedereviroProposal: Translated<typeof french> = {
  documentTitle: 'A seat for you - ZENTA',
  title: 'A seat for you',
  subtitle: 'We are holding it for you for a few minutes.\nCheck your journey, then confirm.',
  confirmButton: "I'll take it",
  cancelButton: 'No thanks',
  placement: {
    title: 'Seating',
    description: 'These seats come from other travellers, so they may not be together.',
  },
};
