import { addDays, dayOf, displayDay } from '../frame/calendar';
import type { Call } from '../frame/operation';
import { pageAddress } from '../pages/layout';
import type { Blocks } from './contentOperations';
import { contentPictures } from './contentPictures';

/** News, offers and switches. */
export function homeBlocks(call: Call): Blocks {
  const { t } = call;
  const lastDay = addDays(dayOf(call.state.seededAt), 7);

  return {
    INFO_BANNER: {
      title: t('À la une', 'Headline'),
      content: t(
        "<p>Les moins de 12 ans voyagent pour <b>8 €</b>, toute l'année.</p>",
        '<p>Children under 12 travel for <b>€8</b>, all year round.</p>',
      ),
    },
    COUNTDOWN_Banner: {
      title: t('Compte à rebours', 'Countdown'),
      content: JSON.stringify({
        enabled: false,
        title: t('Ouverture des ventes dans', 'Sales open in'),
        endDate: `${displayDay(lastDay)} 06:00:00`,
        link: pageAddress(call, '/site/ouverture-des-ventes'),
        completedTitle: t('Les ventes sont ouvertes !', 'Sales are open!'),
        completedContent: t('Les petits prix partent vite.', 'The lowest fares go first.'),
      }),
    },
    ACTU_HP: {
      title: t('Actualité', 'News'),
      content: JSON.stringify({
        imgUrl: contentPictures.addressOf(call, 'coast'),
        title: t('Cap sur la Méditerranée', 'Off to the Mediterranean'),
        content: t(
          '<p><b>Huit trains par jour</b> de Paris à Marseille. La mer est à trois heures.</p>',
          '<p><b>Eight trains a day</b> from Paris to Marseille. The sea is three hours away.</p>',
        ),
        linkLabel: t('En savoir plus', 'Find out more'),
        linkUrl: pageAddress(call, '/site/destinations/marseille'),
        backgroundTheme: 'primary',
      }),
    },
    HOME_CONTENT_IMG: {
      title: t('Voyagez léger', 'Travel light'),
      content: t(
        "<h2>Voyagez léger</h2><p>Vos billets restent dans l'application, même sans réseau.</p>",
        '<h2>Travel light</h2><p>Your tickets stay in the app, even without a network.</p>',
      ),
    },
    MAJ_FACULTATIF: {
      title: t('Une mise à jour vous attend', 'An update is waiting'),
      content: t(
        '<p>La nouvelle version démarre plus vite et corrige quelques défauts.</p>',
        '<p>The new version starts faster and fixes a few faults.</p>',
      ),
    },
    Desactivation_PVX: { title: t('Identifiant unique', 'Single sign-on'), content: 'Désactivé' },

    PROMO_MESSAGE_CALENDAR: {
      title: t('Promotion', 'Special offer'),
      content: t('20 % de réduction un jour sur dix', '20% off, one day in ten'),
    },
    RESULT_VIRELO: {
      title: t('Barcelone', 'Barcelona'),
      content: JSON.stringify({
        title: t('Barcelone, porte à porte', 'Barcelona, door to door'),
        subtitle: t('Votre train et la ville en un voyage', 'Your train and the city in one trip'),
        imgUrl: contentPictures.addressOf(call, 'metro'),
        backgroundTheme: 'secondary',
        hasNew: true,
        hasCo2: true,
        hasButton: true,
        buttonLabel: t("Découvrir l'offre", 'See the offer'),
      }),
    },
    POP_VIRELO_IMG: {
      title: t('Barcelone', 'Barcelona'),
      content: contentPictures.addressOf(call, 'metro'),
    },
    POP_VIRELO_TXT: {
      title: t('Barcelone, porte à porte', 'Barcelona, door to door'),
      content: t(
        "<p>Votre billet vous emmène plus loin que la gare :</p><ul><li>le métro, le jour de l'arrivée</li><li>la consigne, jusqu'au soir</li></ul>",
        '<p>Your ticket takes you further than the station:</p><ul><li>the metro, on the day you arrive</li><li>left luggage, until the evening</li></ul>',
      ),
    },
  };
}
