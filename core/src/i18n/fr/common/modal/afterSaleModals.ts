export const afterSaleModals = {
  pendingPayment: {
    title: 'Un paiement est en attente',
    description: 'Notre service client a préparé une modification de votre réservation.',
    highlight: "Elle ne sera confirmée qu'après votre paiement.",
    info: 'Vérifiez le récapitulatif, puis réglez le montant restant.',
    goToRecap: 'Voir le récapitulatif',
  },
  ticketExchange: {
    free: 'Gratuit',
    freeZentaflex: 'Gratuit avec ZENTAFLEX',
    exchangeFees: "Frais d'échange",
    changeInbound: 'Échanger le trajet retour',
    changeOutbound: 'Échanger le trajet aller',
    description:
      "Quel trajet souhaitez-vous échanger ? Si le nouveau billet est plus cher, la différence s'ajoute aux frais d'échange.",
    costHead: 'Vous payez ',
    costHighlight: "les frais d'échange",
    costTail: ", plus l'éventuelle différence de prix.",
    hintHead: "Vous échangez l'aller et le retour ?",
    hintTail: 'Cochez les deux cases pour tout faire en une fois.',
    title: 'Échanger mon billet',
    exchangeCost: "Frais d'échange :",
    samePrice: 'Même prix',
    differentPrice: 'Différence de prix',
    fullExchangePrice:
      "Les prix affichés sont ceux du nouveau billet. Vous ne paierez que la différence et les frais d'échange.",
    flexExchangePrice:
      "Avec ZENTAFLEX, l'échange est sans frais. Vous ne paierez que la différence si le nouveau billet est plus cher.",
    attributTitle: "Conditions d'échange",
  },
  changeStations: {
    subtitle:
      'Votre trajet {{origin}} - {{destination}} a été modifié : il ne desservira pas {{disruptedStation}}. Si vous souhaitez rester sur ce trajet, nous vous invitons à consulter les autres gares desservies et choisir celle qui vous convient le mieux.',
    confirm: 'Confirmer cette gare',
    title: { outbound: "Changer de gare à l'aller", inbound: 'Changer de gare au retour' },
    destination: { label: "Nouvelle gare d'arrivée", placeholder: 'Choisissez une gare' },
    origin: { label: 'Nouvelle gare de départ', placeholder: 'Choisissez une gare' },
  },
  confirmStayOverride: {
    subtitle: [
      'Votre train a été modifié, mais il dessert toujours vos gares.',
      'Vous pouvez le garder, sans frais.',
      'Confirmez pour recevoir votre nouveau billet.',
    ],
    confirm: 'Confirmer mon trajet',
    title: { outbound: 'Garder mon trajet aller', inbound: 'Garder mon trajet retour' },
  },
  fullTrainErrorModal: {
    title: 'Oups, votre train est complet',
    subtitle:
      'Malheureusement ce train est complet. Nous vous invitons à faire un autre choix (autre date, autre gare).',
    chooseButton: 'Faire un autre choix',
  },
  fullUmUsTrainErrorModal: {
    title: 'Oups, votre train est complet',
    subtitle:
      "Malheureusement le train sur lequel vous souhaitez rester est complet. Vous pouvez Echanger votre billet ou l'annuler.",
    chooseButton: "J'ai compris",
  },
  refundByVoucher: {
    title: 'Annuler et me faire rembourser',
    subtitle:
      "Choisissez les trajets à annuler. Le remboursement se fait en bon d'achat, et l'annulation est définitive.",
    askForRefund: 'Annuler le trajet',
    price: 'Prix des trajets choisis : {{price}}',
    confirm: "Confirmer l'annulation",
  },
} as const;
