export const vedereviroProposal = {
  documentTitle: 'Une place pour vous - ZENTA',
  title: "Une place s'est libérée !",
  subtitle: 'Nous la gardons pour vous quelques minutes.\nVérifiez votre trajet, puis confirmez.',
  confirmButton: 'Je la prends',
  cancelButton: 'Non merci',
  placement: {
    title: 'Placement',
    description: 'Vous reprenez les places libérées : elles ne sont pas forcément côte à côte.',
  },
} as const;
