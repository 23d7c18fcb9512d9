/*
 * Checks refund links and voucher recredits from the dispatched action to what the selectors show.
 * Links need no booking, so their tests start with a bare core. Recredits open a booking or sign
 * in a customer first, and some meet a fault that loses the response. The voucher's state at the
 * back end then decides how they must end.
 */
import { getApi } from '#core/api';
import { Store } from '#core/index';
import { failureIn } from '#core/store/sale/testing/startBuyer';
import { startCore } from '#core/testing/startCore';
import { startCustomer } from '#core/testing/startCustomer';
import { openBooking } from './testing/openBooking';

const { actions, selectors } = Store.AfterSale;

describe('a refund link', () => {
  // Each row expects either an amount or an icon and leaves the other undefined, because one
  // answer never fills both selectors.
  it.each([
    ['fees', 12.5, undefined],
    ['voucher', 20, undefined],
    ['mail', undefined, 'mail48'],
    ['late', undefined, 'cardFail48'],
    ['broken', undefined, 'cardFail48'],
  ])('with the token "%s" leads to an amount or to a message', async (token, amount, icon) => {
    const { dispatch, select, settle } = startCore();
    dispatch(actions.fetchPreRefundDetails(token));
    await settle();

    // Even 'late' and 'broken' count as a success: the message is the answer, though its icon
    // shows a failure.
    expect(select(selectors.refundDetailsStatusSelector)).toBe('success');
    expect(select(selectors.refundDetailsDataSelector)?.amount).toBe(amount);
    expect(select(selectors.refundDetailsModalSelector)?.iconNameModal).toBe(icon);
  });

  // The first token reaches the back end and gets the error body. The empty one fails on its own
  // check, so the prepared status 500 plays no part in its message.
  it.each([
    ['fees', 'SERVER_ERROR'],
    ['', 'A token must be set to get the pre refund details'],
  ])(
    'with the token "%s" does not mistake an error record for its details',
    async (token, message) => {
      const { dispatch, select, settle, standIn } = startCore();
      // The body is an object but has no typeModal, so it must be taken neither for a message nor
      // for an amount.
      standIn.play({
        match: { path: '*/refundDetails' },
        play: 'status',
        status: 500,
        body: { code: 500 },
      });
      dispatch(actions.fetchPreRefundDetails(token));
      await settle();

      expect(select(selectors.refundDetailsErrorSelector)).toEqual({ message });
      expect(select(selectors.refundDetailsDataSelector)).toBeUndefined();
    },
  );

  it('gives the address of the form, and fails without one', async () => {
    const { request, standIn } = startCore();
    const end = 'https://next.zenta.example/after-sale/refund';
    const form = {
      token: 'fees',
      callbackUrlError: `${end}-error`,
      callbackUrlSuccess: `${end}-success`,
    };
    expect((await request(actions.getRefundFormLink, form)).data?.url).toContain('/sales/refund/');

    // A response without a body has no address to give, so the request must fail and not hand over
    // an undefined one.
    standIn.play({ match: { path: '*/getRefundFormLink' }, play: 'empty' });
    expect(failureIn(await request(actions.getRefundFormLink, form))).toBe('unknown');
  });

  // Empty card data is rejected by the saga itself, which shows as the status 'error' like any
  // other failure.
  it.each([
    ['card', 'success'],
    ['', 'error'],
  ])('with the card data "%s" ends its payment as %s', async (encryptedData, status) => {
    const { dispatch, select, settle } = startCore();
    dispatch(actions.submitRefundPayment('AVOIR20', 'voucher', encryptedData));
    await settle();

    expect(select(selectors.refundPaymentStatusSelector)).toBe(status);
  });
});

describe('a recredit', () => {
  it('takes a voucher of the open booking, and is forgotten once it has been read', async () => {
    const core = startCore();
    const { dispatch, request, select, settle } = core;
    await openBooking(core, 'SOLDIT');
    // The voucher's code is read from the open booking, so the recredit below needs no booking
    // number of its own.
    const [voucher] = (await request(actions.fetchVouchers)).data!;

    dispatch(actions.refundVoucher(voucher!.code));
    await settle();
    expect(select(selectors.refundVoucherDataSelector).titreModal).toBeTruthy();

    // Confirming clears only the result in the store. The list is fetched again to show that the
    // voucher stays recredited.
    dispatch(actions.confirmRefundVoucher());
    await request(actions.fetchVouchers);
    expect(select(selectors.refundVoucherStatusSelector)).toBeUndefined();
    expect(select(selectors.vouchersDataSelector)).toMatchObject([{ status: 'Recredited' }]);
  });

  // With 'cutAfter' and 'empty' the money has moved and only the answer is missing, so the voucher
  // list turns the loss into a success. With 'cutBefore' nothing has happened, the list shows no
  // recredit, and the failure stands.
  it.each([
    ['cutAfter', 'success', 'Ce bon a été remboursé.'],
    ['empty', 'success', 'Ce bon a été remboursé.'],
    ['cutBefore', 'error', undefined],
  ] as const)('that meets the fault %s ends as %s', async (play, status, message) => {
    const core = startCore();
    const { dispatch, request, select, settle, standIn } = core;
    await openBooking(core, 'SOLDIT');
    const [voucher] = (await request(actions.fetchVouchers)).data!;
    // Set up after the vouchers were fetched and limited to the recredit's path, so the later look
    // at the list gets through.
    standIn.play({ match: { path: '*/refundVoucher/*' }, play });

    dispatch(actions.refundVoucher(voucher!.code));
    await settle();

    expect(select(selectors.refundVoucherStatusSelector)).toBe(status);
    expect(select(selectors.refundVoucherDataSelector).contenuModal).toBe(message);
  });

  it('fails for a voucher that somebody else has had paid back', async () => {
    const core = startCore();
    const { dispatch, request, select, settle } = core;
    await openBooking(core, 'SOLDIT');
    const [voucher] = (await request(actions.fetchVouchers)).data!;
    // Calls the API directly and bypasses the store, which therefore knows of no earlier try of
    // its own.
    await getApi().refundVoucher(
      select(selectors.tokenSelector)!,
      'fr-FR',
      'SOLDIT',
      voucher!.code,
    );

    dispatch(actions.refundVoucher(voucher!.code));
    await settle();

    // Since mayBeDone is false, the refusal is final. The voucher list, which would show it as
    // recredited, is not consulted.
    expect(select(selectors.refundVoucherErrorSelector)).toEqual({ message: 'CLIENT_ERROR' });
  });

  // The open booking is deliberately a different one, to show that the number passed with the
  // voucher is the one that counts.
  it("takes the account's vouchers in the customer's name, whichever booking is open", async () => {
    const core = await startCustomer();
    const { dispatch, request, select, settle } = core;
    await openBooking(core, 'ONEWAY');
    await request(Store.User.actions.fetchVouchers);
    // Only vouchers with a booking number take the customer's way, as the others would be asked
    // for with the token of the open booking.
    const vouchers = select(Store.User.selectors.userVouchersSelector).filter(
      ({ refundableStatus, associatedBookingNumber }) =>
        refundableStatus && associatedBookingNumber,
    );

    const ends = [];
    // One slice holds the outcome of one recredit, so each has to settle and be read before the
    // next starts.
    for (const { code, associatedBookingNumber } of vouchers) {
      dispatch(actions.refundVoucher(code, associatedBookingNumber));
      await settle();
      const failure = select(selectors.refundVoucherErrorSelector);
      ends.push(failure?.message ?? select(selectors.refundVoucherDataSelector).iconNameModal);
    }
    // The entries follow the order of the vouchers. The first three were answered with a result,
    // and the last is the message of a failed request.
    expect(ends).toEqual(['cardPending48', 'mail48', 'cardFail48', 'SERVER_ERROR']);
    // The last recredit did fail with a server error, but a failure kept as a record does not
    // count as one for the whole slice.
    expect(select(selectors.hasServerErrorSelector)).toBe(false);
  });

  // Without a number the saga looks for an open booking and finds none. With 'RETURN' it has a
  // number but asks as a customer, and a guest has no token for that.
  it.each([
    [undefined, 'A booking number must be set for a voucher refund'],
    ['RETURN', 'No crmToken found, you need to login first'],
  ])('fails for a guest with no booking open, under the number %s', async (number, message) => {
    const { dispatch, select, settle } = startCore();
    dispatch(actions.refundVoucher('AVOIR10', number));
    await settle();

    expect(select(selectors.refundVoucherErrorSelector)).toEqual({ message });
  });
});
