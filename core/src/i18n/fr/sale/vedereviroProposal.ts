/**
 * Offers a seat that is held for a few minutes, to take or to decline. The line break in subtitle
 * parts the promise from the instruction, so the display must honour it to show two lines.
 */
export const vedereviroProposal = {
  documentTitle: 'Une place pour vous - ZENTA',
  title: 'Une place pour vous',
  subtitle: 'Nous la gardons pour vous quelques minutes.\nVérifiez votre trajet, puis confirmez.',
  confirmButton: 'Je la prends',
  cancelButton: 'Non merci',
  placement: {
    title: 'Placement',
    description:
      "Ces places viennent d'autres voyageurs : elles ne sont pas forcément côte à côte.",
  },
} as const;
