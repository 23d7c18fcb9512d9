import type { APITypes } from '@zenta/core';
import { soldBooking } from '../bookings/access';
import { filledText, oneOf, text } from '../frame/input';
import type { Call, Operations, Page, Words } from '../frame/operation';
import { OddRefusal, refuse } from '../frame/refusal';
import { invent, type World } from '../frame/world';
import { html } from '../pages/html';
import { address, choices, leaveFor, page, pageAddress } from '../pages/layout';
import { dayOf } from '../railway/calendar';
import { displayEuros } from '../railway/fares';
import { isHeld, mailRefundLink, statusOf, voucherRecords, type Voucher } from './vouchers';

/** An open page of the refund form. */
export interface RefundForm {
  token: string;
  callbackUrlError: string;
  callbackUrlSuccess: string;
}

type Modal = NonNullable<APITypes.RecreditResult['typeModal']>;

const MODALS: Record<Modal, { title: Words; content: Words }> = {
  info: {
    title: ['Remboursement en cours', 'Your refund is on its way'],
    content: [
      'Votre carte sera créditée sous 5 jours.',
      'Your card will be credited within 5 days.',
    ],
  },
  emailSent: {
    title: ['Un e-mail vous attend', 'An e-mail is waiting for you'],
    content: ['Suivez son lien pour indiquer votre carte.', 'Follow its link to name your card.'],
  },
  refundKO: {
    title: ['Remboursement impossible', 'No refund is possible'],
    content: [
      'Cette somme ne peut plus être remboursée.',
      'This amount can no longer be paid back.',
    ],
  },
  erreur: {
    title: ['Ce lien ne fonctionne pas', 'This link does not work'],
    content: ['Contactez notre service clients.', 'Please contact our customer care.'],
  },
};

const modalOf = ({ t }: Call, typeModal: Modal): APITypes.RecreditResult => ({
  typeModal,
  titreModal: t(...MODALS[typeModal].title),
  contenuModal: t(...MODALS[typeModal].content),
});

function recredit({ now }: World, voucher: Voucher) {
  voucher.status = 'Recredited';
  voucher.refundDate = dayOf(now);
}

/** What a link still pays back. A voucher is "Pending" while it waits for such a link. */
function refundOf(world: World, token: string) {
  const link = world.state.refundLinks.get(token);
  if (!link || 'modal' in link) return undefined;
  if ('fees' in link) {
    const details = { amount: link.fees, voucherCode: null, isAdditionalFeesRefund: true };
    return link.isPaid ? undefined : { details, pay: () => (link.isPaid = true) };
  }

  const voucher = world.state.vouchers.get(link.voucherCode);
  if (!voucher || isHeld(world, voucher)) return undefined;
  if (!['Available', 'Pending'].includes(statusOf(world, voucher))) return undefined;
  const { remainingAmount: amount, code: voucherCode } = voucher;
  const details = { amount, voucherCode, isAdditionalFeesRefund: false };
  return { details, pay: () => recredit(world, voucher) };
}

const refuseLink = () => refuse(404, 'Nothing is to be paid back by this link');

const formOf = (call: Call) =>
  call.state.refundForms.get(call.param('id')) ??
  refuse(404, call.t('Ce formulaire est fermé.', 'This form is closed.'));

export const refundOperations = {
  afterSaleGetVouchers: {
    route: 'GET /AfterSale/{bookingNumber}/getVouchers',
    bearer: 'B',
    answer: call => voucherRecords(call, [soldBooking(call).number]),
  },

  refundVoucher: {
    route: 'POST /AfterSale/{bookingNumber}/refundVoucher/{voucherCode}',
    bearer: 'B',
    answer(call) {
      const booking = soldBooking(call);
      const voucher = call.state.vouchers.get(call.param('voucherCode').toUpperCase());
      if (voucher?.associatedBookingNumber !== booking.number)
        return refuse(404, 'Unknown voucher');
      if (!voucher.recredit || statusOf(call, voucher) !== 'Available')
        return refuse(400, 'This voucher cannot be paid back');

      switch (voucher.recredit) {
        case 'atOnce':
          recredit(call, voucher);
          return modalOf(call, 'info');
        case 'byLink':
          voucher.status = 'Pending';
          mailRefundLink(call, booking, voucher.code);
          return modalOf(call, 'emailSent');
        case 'refused':
          return modalOf(call, 'refundKO');
        case 'breaksDown':
          return refuse(500, 'The bank does not answer');
      }
    },
  },

  afterSaleGetPreRefundDetails: {
    route: 'GET /AfterSale/refundDetails',
    bearer: 'P',
    answer(call) {
      const { token } = call.query({ token: text });
      const refund = refundOf(call, token);
      if (refund) return refund.details;

      const link = call.state.refundLinks.get(token) ?? { modal: 'erreur' };
      const modal = modalOf(call, 'modal' in link ? link.modal : 'refundKO');
      if (modal.typeModal === 'emailSent') return modal;
      throw new OddRefusal(400, modal);
    },
  },

  afterSaleGetRefundFormLink: {
    route: 'POST /AfterSale/getRefundFormLink',
    bearer: 'P',
    answer(call) {
      const form = call.body({
        token: text,
        callbackUrlError: address,
        callbackUrlSuccess: address,
      });
      if (!refundOf(call, form.token)) refuseLink();

      const id = invent(call, 20);
      call.state.refundForms.set(id, form);
      return { url: pageAddress(call, `/refund/${id}`) };
    },
  },

  afterSaleRefundVoucherPayment: {
    route: 'POST /AfterSale/refundVoucherPayment/{code}',
    bearer: '-',
    answer(call) {
      const refund = refundOf(call, call.body({ token: text, encryptedData: filledText }).token);
      if (refund?.details.voucherCode !== call.param('code').toUpperCase()) return refuseLink();
      refund.pay();
      return modalOf(call, 'info');
    },
  },
} satisfies Operations;

export const refundPages: Page[] = [
  {
    route: 'GET /refund/{id}',
    show(call) {
      const { t } = call;
      const { amount } = (refundOf(call, formOf(call).token) ?? refuseLink()).details;
      const buttons = choices({ accept: t('Rembourser', 'Pay back'), fail: t('Échouer', 'Fail') });
      const title = t('Remboursement sur votre carte', 'Refund to your card');
      return page(
        call,
        title,
        html`<p>${displayEuros(amount)}</p>
          ${buttons}`,
      );
    },
  },
  {
    route: 'POST /refund/{id}',
    show(call) {
      const { token, callbackUrlError, callbackUrlSuccess } = formOf(call);
      const { choice } = call.body({ choice: oneOf('accept', 'fail') });
      const refund = choice === 'accept' ? refundOf(call, token) : undefined;
      call.state.refundForms.delete(call.param('id'));
      refund?.pay();
      return leaveFor(call, refund ? callbackUrlSuccess : callbackUrlError);
    },
  },
];
