export const payment = {
  title: 'Paiement sécurisé',
  mobileTitle: 'Paiement',
  paymentMode: 'Moyen de paiement',
  chooseMethod: 'Comment souhaitez-vous payer ?',
  paypalDescription:
    'Vous allez être dirigé vers votre portefeuille en ligne pour terminer le paiement.',
  pay: 'Payer',
  payInvoice: 'Payer sur facture',
  payWithPaypal: 'Payer avec mon portefeuille en ligne',
  error:
    'Votre paiement a échoué.\n Vérifiez votre saisie, votre capacité de paiement et votre connexion à internet. Si le problème persiste, contactez votre banque.',
  webview3DSTitle: 'Vérification par votre banque',
  methods: { creditCard: 'Carte bancaire', paypal: 'Portefeuille en ligne' },
  creditCardForm: {
    cardNumber: { label: 'Numéro de carte', placeholder: '0000 0000 0000 0000' },
    expiry: {
      label: "Date d'expiration",
      placeholder: 'MM/AA',
      hint: 'Exemple : {{date}}',
    },
    cryptogram: { label: 'Cryptogramme', placeholder: '3 chiffres' },
    ownerName: { label: 'Titulaire de la carte', placeholder: 'Nom inscrit sur la carte' },
    cardBrand: { label: 'Type de carte' },
  },
} as const;
