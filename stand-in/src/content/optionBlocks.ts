import type { Call } from '../frame/operation';
import type { Blocks } from './contentOperations';

/** Luggage, flexibility and the classic-speed package. */
export const optionBlocks = ({ t }: Call): Blocks => ({
  INFO_OPTIONS: {
    title: t('Bagages et vélos', 'Luggage and bikes'),
    content: t(
      "<p>Chaque billet comprend <b>un bagage à main et un bagage cabine</b>.</p><h2>En option</h2><ul><li>un bagage supplémentaire, jusqu'à 30 kg</li><li>une poussette, pliée</li><li>un vélo, sous housse ou au crochet</li></ul>",
      '<p>Every ticket includes <b>one piece of hand luggage and one of cabin luggage</b>.</p><h2>As an option</h2><ul><li>a piece of extra luggage, up to 30 kg</li><li>a pram, folded</li><li>a bike, in a bag or on a hook</li></ul>',
    ),
  },
  FLEX_MODAL: {
    title: 'ZENTAFLEX',
    content: t(
      '<p class="bold">Vos projets changent ? Votre billet aussi.</p><ul><li>Changez de date ou d\'horaire sans frais.</li><li>Si le nouveau train est plus cher, vous ne payez que la différence.</li></ul>',
      '<p class="bold">Plans change. So can your ticket.</p><ul><li>Change the day or the time without a fee.</li><li>If the new train costs more, you only pay the difference.</li></ul>',
    ),
  },

  POPBAG_Activation: { title: t('Suggestion de bagage', 'Luggage suggestion'), content: 'Activé' },
  POPBAG_GLOB: {
    title: t('Tout tient dans un bagage cabine ?', 'Does it all fit in your cabin luggage?'),
    content: t(
      "<p>Un bagage de plus coûte <b>moins cher maintenant</b> qu'en gare.</p>",
      '<p>An extra bag costs <b>less now</b> than at the station.</p>',
    ),
  },
  POPBAG_AR: {
    title: t("Et dans l'autre sens ?", 'And the other way?'),
    content: t(
      "<p>Votre bagage n'est réservé que pour <b>un seul trajet</b>. Fera-t-il aussi l'autre ?</p>",
      '<p>Your bag is booked for <b>one journey only</b>. Is it making the other one too?</p>',
    ),
  },
  POPBAG_CHD: {
    title: t('Vous partez en famille ?', 'Travelling as a family?'),
    content: t(
      '<p>Doudous, goûters, rechanges : <b>un bagage de plus</b> et tout le monde respire.</p>',
      '<p>Teddies, snacks, spare clothes: <b>one more bag</b> and there is room for it all.</p>',
    ),
  },
  POPBAG_WE: {
    title: t("Plus qu'un week-end ?", 'More than a weekend?'),
    content: t(
      '<p>Pour plusieurs jours, <b>une grande valise</b> évite de choisir.</p>',
      '<p>For several days away, <b>a large suitcase</b> saves you from choosing.</p>',
    ),
  },
  POPBAG_INFO: {
    title: t('Les bagages compris', 'The luggage that is included'),
    content: t(
      '<ul><li><b>Un bagage à main</b> : 36 × 27 × 15 cm</li><li><b>Un bagage cabine</b> : 55 × 35 × 25 cm</li></ul><p>Tout autre bagage se réserve en option.</p>',
      '<ul><li><b>One piece of hand luggage</b>: 36 × 27 × 15 cm</li><li><b>One piece of cabin luggage</b>: 55 × 35 × 25 cm</li></ul><p>Any other bag is booked as an option.</p>',
    ),
  },

  Pack_KELM: {
    title: t('Train classique', 'Classic train'),
    content: t(
      '<p>Un peu plus de temps, <b>un prix plus doux</b>, et une place assise pour chacun.</p>',
      '<p>A little more time, <b>a gentler fare</b>, and a seat for everybody.</p>',
    ),
  },
  Pack_KELM_NEW: {
    title: t('Grande vitesse ou train classique ?', 'High speed or classic train?'),
    content: t('<p>Nouveau</p>', '<p>New</p>'),
  },
});
