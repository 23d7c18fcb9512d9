import type { Call, Words } from '../frame/operation';
import { refuse } from '../frame/refusal';

const REASONS = {
  'No waiting list': ["Ce train n'a pas de liste d'attente.", 'This train has no waiting list.'],
  'Resale suspended': [
    'La revente est suspendue sur ce train.',
    'Resale is suspended on this train.',
  ],
  'No such journey': ['Ce trajet est introuvable.', 'This journey cannot be found.'],
  'Not for resale': ['Ce billet ne peut pas être revendu.', 'This ticket cannot be resold.'],
  'Already on offer': ['Ce billet est déjà en vente.', 'This ticket is on offer already.'],
  'Already sold': ['Ce billet a déjà été racheté.', 'This ticket has been bought already.'],
} satisfies Record<string, Words>;

/** With a text that the app shows unchanged. */
export const refuseResale = ({ t }: Call, reason: keyof typeof REASONS, status = 409) =>
  refuse(status, reason, { messageFront: t(...REASONS[reason]) });

export const refuseSeatGone = () => refuse(409, 'The seat is no longer available', { code: 16402 });
