import { screen } from '@testing-library/react-native';
import { i18n } from '@zenta/core';
import { draw } from '#app/design-system/testing/draw';
import { InfoNotice } from './InfoNotice';
import { infoNoticeModel, type Punctuality } from './infoNoticeModel';

const connection = {
  isCorrespondanceDelayed: true,
  blocked: true,
  messageTitle: 'Works',
  delay: 5,
};

it.each<[string, Punctuality, string, string, string]>([
  ['on time', {}, 'success', 'happy48', "Train à l'heure"],
  ['late', { delay: 5 }, 'warning', 'time24', '5 min de retard'],
  [
    'late at arrival',
    { delay: 5, when: 'arrival' },
    'warning',
    'time24',
    "5 min de retard à l'arrivée",
  ],
  ['late, with a title', { delay: 5, messageTitle: 'Works' }, 'warning', 'time24', 'Works'],
  [
    'disrupted on its way',
    { hasIntermediaryDisruption: true, delay: 5 },
    'warning',
    'alert16',
    '5 min de retard',
  ],
  ['blocked without a word', { blocked: true }, 'error', 'alert16', 'Gare non desservie'],
  ['whose connection is late', connection, 'warning', 'time24', 'Retard sur la correspondance'],
])('describes a train %s', (_, punctuality, badgeType, icon, title) => {
  const { t } = i18n({ locale: 'fr-FR' });

  expect(infoNoticeModel(punctuality, t)).toMatchObject({ badgeType, icon, title });
});

it('can hide a train on time, even one that is disrupted on its way', () => {
  draw(<InfoNotice hideIfOnTime hasIntermediaryDisruption />);
  expect(screen.toJSON()).toBeNull();

  screen.rerender(<InfoNotice hideIfOnTime blocked message="un arbre est tombé" />);
  expect(screen.getByText('Un arbre est tombé')).toBeTruthy();
});
