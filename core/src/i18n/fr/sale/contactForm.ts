/**
 * Supplies the French texts of the step where the buyer and the passengers are identified, from
 * names to consents and legal notices. Several sentences are split so that a part can be styled or
 * linked: terms.acknowledgement ends with a space and runs on into conditions, and in
 * disclaimerContent the second and fourth pieces name documents while the others carry the spaces
 * and punctuation. Keep their number and order. The two consent boxes work in opposite ways:
 * ticking approval accepts partner offers, ticking refusal declines offers. nbBabies.title stops
 * at "n°", so the rank is added after it, as in "Nimbo n°2".
 */
export const contactForm = {
  title: 'Coordonnées',
  whoBooks: 'Qui réserve ?',
  clientInfo: 'Vos coordonnées',
  whoTravels: 'Qui voyage ?',
  whoTravelsInfo:
    "Les billets sont nominatifs : saisissez les noms tels qu'ils figurent sur les pièces d'identité.",
  assistanceLink: "Besoin d'aide en gare ?",
  parentID: "Pièce d'identité d'un parent",
  noResult: 'Aucun résultat trouvé',
  passengerChoice: 'Passager',
  selectPassenger: 'Choisissez un passager',
  me: 'Moi',
  newPassenger: 'Nouveau passager',
  addToFavourites: 'Ajouter à mes voyageurs favoris',
  addToFavouritesDisclaimer:
    'Assurez-vous que cette personne, ou son représentant légal, accepte que ses informations soient enregistrées dans votre compte.',
  missingData: 'Il manque des informations sur ce passager',
  separatedInfo: {
    outboundSeparation: "À l'aller, vos places ne sont pas côte à côte.",
    inboundSeparation: 'Au retour, vos places ne sont pas côte à côte.',
    info1: 'Ce train est presque complet.',
    info2: 'Pour voyager ensemble, essayez un autre horaire.',
    selectNewTrain: 'Choisir un autre train',
    status: {
      sameCar: 'Vous êtes dans la même voiture',
      differentCar: 'Vous êtes dans des voitures différentes',
    },
  },
  emergency: { subtitle: "Pour vous joindre en cas d'urgence", title: "Contact d'urgence" },
  largeFamily: {
    subtitle: "Indiquez le numéro de votre carte et la communauté qui l'a délivrée",
    title: 'Famille nombreuse',
  },
  terms: {
    acknowledgement: "J'ai lu et j'accepte les ",
    conditions: 'conditions générales de vente',
    approval: "J'accepte de recevoir par e-mail les offres des partenaires de ZENTA",
    refusal: 'Je ne souhaite pas recevoir les offres de ZENTA par e-mail',
  },
  disclaimer: {
    title: 'MENTIONS LÉGALES',
    disclaimerContent: [
      "ZENTA utilise les informations saisies pour gérer votre réservation et vous informer sur votre voyage. Vous pouvez y accéder, les rectifier ou les faire effacer, comme l'explique notre ",
      'charte de confidentialité et cookies',
      '. Si vous avez un compte, consultez aussi ',
      "les conditions générales d'utilisation",
      ' et nos informations légales.',
    ],
    userPreferencesIsKnownContent: [
      "Vous avez choisi les offres que vous souhaitez recevoir en créant votre compte. Vous pouvez changer d'avis à tout moment dans l'onglet ",
      '« Mes informations »',
      '.',
    ],
  },
  nbBabies: { title: 'Nimbo n°', subtitle: "Voyage sur les genoux d'un adulte" },
} as const;
