import { device, resetDevice } from '#app/testing/native/device';
import { createListener } from '#app/testing/listener';
import { spoken } from '#app/testing/spoken';
import { pass, startApp } from '#app/testing/startApp';

// The first start compiles all that a phone loads.
jest.setTimeout(300_000);

beforeEach(() => {
  resetDevice();
  device.consent = 1;
});

it('sells a return ticket for two, finds it and exchanges it, by what is spoken alone', async () => {
  const { standIn } = await startApp();
  const { hear, press, type, adjust } = createListener();
  const payByCard = async () => {
    await press(/^J'ai lu/);
    await press(/^Payer par carte/);
    await type(/^Numéro de carte/, '4999990000001112');
    await type(/^Date d'expiration/, '0731');
    await type(/^Cryptogramme/, '737');
    await pass(2500);
    await press(/^Payer$/);
  };

  await press(/^Départ ,/);
  await press(/ Paris Sud$/);
  await press(/^Arrivée ,/);
  await press(/ Marseille$/);
  await press(/^Date de l'aller/);
  await press(/^mercredi 20 mai 2026/);
  await press(/^Valider$/);
  await press(/^Date du retour/);
  await press(/^dimanche 24 mai 2026/);
  await press(/^Valider$/);
  await press(/Modifier les voyageurs/);
  await adjust(/^1 Adulte/, 'increment');
  await press(/^Valider$/);
  await press(/^Rechercher$/);

  for (const direction of ['aller', 'retour']) {
    hear(RegExp(`^Trajet ${direction}`));
    await press(/^élément 2 sur 8/);
    await press(/^Choisir , Basique/);
    await press(/^Valider mon panier/);
  }

  await press(/^Civilité , Madame/);
  await type(/^Prénom/, 'Ada');
  await type(/^Nom/, 'Morel');
  await type(/^Date de naissance/, '12/03/1990');
  await type(/^Code postal/, '69001');
  await type(/^Adresse e-mail/, 'ada@example.org');
  await type(/^Téléphone/, '+33639980892');
  await press(/^Je suis ce passager/);
  await press(/^Adulte n°2/);
  await press(/^Civilité , Monsieur/);
  await type(/^Prénom/, 'Basile');
  await type(/^Nom/, 'Morel');
  await type(/^Date de naissance/, '12/03/1988');
  await press(/^Valider$/);
  await press(/^Continuer sans choisir/);
  await press(/^Continuer sans choisir/);
  hear(/^Un bagage de plus/);
  await press(/^Non merci/);
  await payByCard();

  const number = hear(/^Votre numéro de réservation/).replace(/[^A-Z0-9]|^V/g, '');
  await press(/^Réserver un autre voyage/);
  hear(/^Où partez-vous/);
  await press(/^Mes billets/);
  await press(RegExp(`^Réservation ${number}`));
  await press(/^Changer de date/);
  await press(/aller/);
  await press(/^Continuer/);
  await press(/^élément 4 sur 8/);
  await press(/^Choisir , Basique/);
  await press(/^Valider mon panier/);
  await press(/^Valider$/);
  await press(/^Continuer sans choisir/);
  await payByCard();
  await press(/^Accéder à vos billets/);
  hear(/^Code du billet/);

  expect(standIn.state().bookings.get(number)).toMatchObject({ isFirm: true });
});

it('hides the page behind the open cart', async () => {
  await startApp({ sale: { until: 'OptionsSelection' } });
  const { press } = createListener();
  expect(spoken()).toContain('Valider mon panier');

  await press(/^Voir le billet/);

  expect(spoken()).not.toContain('Valider mon panier');
  expect(spoken()).toContain('Masquer le billet');
});

it('goes back to what opened a modal', async () => {
  await startApp({ sale: { until: 'OptionsSelection' } });
  const { press, hear } = createListener();
  await press(/^Plus d'informations , Bagage/);
  await press(/^Fermer|compris/);

  expect(hear(/./)).toMatch(/^Plus d'informations , Bagage/);
});
