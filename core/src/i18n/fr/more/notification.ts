/**
 * Words the form where a user picks notifications, with separate consent texts for sales offers
 * and for news about booked trips.
 */
export const notification = {
  title: 'Notifications',
  intro: 'Choisissez les notifications que vous souhaitez recevoir.',
  commercialNotificationCheckbox: 'Bons plans et ouverture des ventes',
  travelNotificationCheckbox: 'Informations sur mes voyages : voie, retard, imprévus',
  button: 'Enregistrer',
} as const;
