import { oneOf } from '../frame/input';
import type { Call, Page } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { html } from '../pages/html';
import { choices, leaveFor, page } from '../pages/layout';
import { displayEuros } from '../railway/fares';
import { refundOf, refuseLink } from './refunds';

/** An open page of the refund form. */
export interface RefundForm {
  token: string;
  callbackUrlError: string;
  callbackUrlSuccess: string;
}

const formOf = (call: Call) =>
  call.state.refundForms.get(call.param('id')) ??
  refuse(404, call.t('Ce formulaire est fermé.', 'This form is closed.'));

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
        html`<p>${displayEuros(call, amount)}</p>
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
