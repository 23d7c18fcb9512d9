import type { APITypes } from '@zenta/core';
import { soldBooking } from '../bookings/access';
import { filledText, text } from '../frame/input';
import type { Call, Operations, Words } from '../frame/operation';
import { OddRefusal, refuse } from '../frame/refusal';
import { invent } from '../frame/world';
import { address, pageAddress } from '../pages/layout';
import { recredit, refundOf, refuseLink } from './refunds';
import { mailRefundLink, statusOf, voucherRecords } from './vouchers';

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
    title: ['Un e-mail vous attend', 'An email is waiting for you'],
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
    content: ['Contactez notre service client.', 'Please contact our customer service team.'],
  },
};

const modalOf = ({ t }: Call, typeModal: Modal): APITypes.RecreditResult => ({
  typeModal,
  titreModal: t(...MODALS[typeModal].title),
  contenuModal: t(...MODALS[typeModal].content),
});

export const refundOperations = {
  afterSaleGetVouchers: {
    route: 'GET /AfterSale/{bookingNumber}/getVouchers',
    bearer: 'B',
    handle: call => voucherRecords(call, [soldBooking(call).number]),
  },

  refundVoucher: {
    route: 'POST /AfterSale/{bookingNumber}/refundVoucher/{voucherCode}',
    bearer: 'B',
    handle(call) {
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
    handle(call) {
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
    handle(call) {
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
    handle(call) {
      const refund = refundOf(call, call.body({ token: text, encryptedData: filledText }).token);
      if (refund?.details.voucherCode !== call.param('code').toUpperCase()) return refuseLink();
      refund.pay();
      return modalOf(call, 'info');
    },
  },
} satisfies Operations;
