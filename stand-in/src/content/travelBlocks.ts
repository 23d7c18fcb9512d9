import type { Call } from '../frame/operation';
import { html } from '../pages/html';
import { pageAddress } from '../pages/layout';
import type { Blocks } from './contentOperations';

/** Who travels, and what can be done with a ticket. */
export function travelBlocks(call: Call): Blocks {
  const { t } = call;
  const link = (path: string, label: string) =>
    html`<a href="${pageAddress(call, `/site/${path}`)}">${label}</a>`.text;

  return {
    PASSNGER_TYPE_ADT: {
      title: t('Adulte', 'Adult'),
      content: t('<p>À partir de 12 ans.</p>', '<p>From the age of 12.</p>'),
    },
    PASSNGER_TYPE_CHD: {
      title: t('Enfant', 'Child'),
      content: t(
        '<p>Moins de 12 ans, avec sa place : <b>8 €</b> par train.</p>',
        '<p>Under 12, with a seat: <b>€8</b> for each train.</p>',
      ),
    },
    PASSNGER_TYPE_BB: {
      title: t('Nimbo', 'Little One'),
      content: t(
        "<p>Sur les genoux d'un adulte : <b>gratuit</b>.</p>",
        "<p>On an adult's lap: <b>free</b>.</p>",
      ),
    },
    PASSNGER_TYPE_PET: {
      title: t('Animal', 'Pet'),
      content: t(
        '<p>Dans son panier ou en laisse : <b>10 €</b> par train.</p>',
        '<p>In a carrier or on a lead: <b>€10</b> for each train.</p>',
      ),
    },

    COVID_PASS: {
      title: t('Avant de partir', 'Before you leave'),
      content: t(
        `<p>Aucun pass sanitaire n'est demandé à bord. ${link('sante', 'Nos conseils')}</p>`,
        `<p>No health pass is required on board. ${link('sante', 'Our advice')}</p>`,
      ),
    },

    EXCHANGE_CONDITIONS: {
      title: t("Conditions d'échange", 'Exchange conditions'),
      content: t(
        `<ul><li>Chaque trajet s'échange avant son départ, moyennant des frais.</li><li>Avec <b>ZENTAFLEX</b>, l'échange est sans frais.</li><li>Si le nouveau train est plus cher, vous payez la différence.</li></ul><p>${link('les-conditions-generales-de-vente', 'Conditions de vente')}</p>`,
        `<ul><li>Each journey can be exchanged before it leaves, for a fee.</li><li>With <b>ZENTAFLEX</b> there is no fee.</li><li>If the new train costs more, you pay the difference.</li></ul><p>${link('les-conditions-generales-de-vente', 'Terms of sale')}</p>`,
      ),
    },
    EXCHANGE_BUTTON_FEES: {
      title: t('Échanger', 'Exchange'),
      content: t("<p>Des frais d'échange s'appliquent.</p>", '<p>An exchange fee applies.</p>'),
    },
    EXCHANGE_BUTTON_WITHOUT_FEES: {
      title: t('Échanger', 'Exchange'),
      content: t("<p>L'échange est <b>sans frais</b>.</p>", '<p>There is <b>no fee</b>.</p>'),
    },

    POP_VEDEREVIRO_INFO: {
      title: t("Ce train est complet, pour l'instant", 'This train is full, for now'),
      content: t(
        "<ul><li>Inscrivez-vous sur la liste d'attente, <b>sans engagement</b>.</li><li>Quand un voyageur revend sa place, le premier inscrit reçoit un e-mail.</li><li>Il lui reste à l'acheter, ou à laisser son tour.</li></ul>",
        '<ul><li>Join the waiting list, <b>with no obligation</b>.</li><li>When a traveller resells a seat, the first on the list gets an email.</li><li>They can buy it, or pass their turn.</li></ul>',
      ),
    },
    POP_VEDEREVIRO_DIRECT_INFO: {
      title: t('Une place vient de se libérer', 'A seat has just come free'),
      content: t(
        '<p>Un voyageur revend sa place dans ce train complet. Nous vous la gardons <b>quelques minutes</b>, et le billet est émis à votre nom.</p>',
        '<p>A traveller is reselling a seat on this full train. We keep it for you for <b>a few minutes</b>, and the ticket is issued in your name.</p>',
      ),
    },
  };
}
