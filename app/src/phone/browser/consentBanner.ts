import { Utils } from '@zenta/core';
import { button, element } from './element';
import { openSheet, toggle } from './sheet';

const TEXTS = {
  fr: {
    title: 'Vos données, votre choix',
    lead: 'Avec votre accord, nos partenaires et nous mesurons l’usage de l’application et de nos publicités. Vous réservez et voyagez de la même façon, quel que soit votre choix.',
    acceptAll: 'Tout accepter',
    refuseAll: 'Tout refuser',
    choose: 'Choisir en détail',
    save: 'Enregistrer mon choix',
    categories: {
      C0002: ['Mesure d’audience', 'Comprendre quels écrans vous sont utiles.'],
      C0003: ['Personnalisation', 'Adapter les contenus à vos habitudes.'],
      C0004: ['Publicité', 'Vous proposer des offres qui vous concernent.'],
      C0005: ['Réseaux sociaux', 'Partager des contenus avec vos proches.'],
    },
  },
  en: {
    title: 'Your data, your choice',
    lead: 'If you agree, we and our partners measure how the app and our advertisements are used. You book and travel the same way, whatever you choose.',
    acceptAll: 'Accept all',
    refuseAll: 'Refuse all',
    choose: 'Choose in detail',
    save: 'Save my choice',
    categories: {
      C0002: ['Audience measurement', 'To learn which screens are of use to you.'],
      C0003: ['Personalisation', 'To fit the content to your habits.'],
      C0004: ['Advertising', 'To show you offers that concern you.'],
      C0005: ['Social networks', 'To share content with people you know.'],
    },
  },
} as const;

/** Asks for consent, and reports the accepted categories. Escape refuses them all. */
export function showConsentBanner(language: string, onChoice: (given: string[]) => void) {
  const lang = Utils.lang.languageOf(language);
  const texts = TEXTS[lang];
  const categories = Object.entries(texts.categories).map(([id, [name, purpose]]) => {
    const input = toggle();
    const text = element('span', {}, element('b', {}, name), element('small', {}, purpose));
    return { id, input, row: element('label', {}, text, input) };
  });

  const choose = (given: typeof categories) => {
    close();
    onChoice(given.map(({ id }) => id));
  };
  const actions = (...buttons: Node[]) => element('div', { className: 'actions' }, ...buttons);

  const close = openSheet({
    title: texts.title,
    lang,
    onEscape: () => choose([]),
    content: [
      element('p', {}, texts.lead),
      element(
        'details',
        {},
        element('summary', {}, texts.choose),
        ...categories.map(({ row }) => row),
        actions(button(texts.save, () => choose(categories.filter(({ input }) => input.checked)))),
      ),
      actions(
        button(texts.refuseAll, () => choose([]), 'filled'),
        button(texts.acceptAll, () => choose(categories), 'filled'),
      ),
    ],
  });
}
