import type { Action } from '@reduxjs/toolkit';
import type { Fault } from '@zenta/stand-in';
import { Store } from '#core/index';
import type { RootState } from '#core/store/state';
import { startCore } from '#core/testing/startCore';

const { CheckVersion, DiscountCardTypes, DisplayValues, Errors } = Store;
const { fetchDiscountCardTypes } = DiscountCardTypes.actions;
const cardTypes = { path: '*/getCardTypes' };

it.each<[string, Action, (state: RootState) => unknown, unknown]>([
  [
    'disability types',
    Store.DisabilityTypes.actions.fetchDisabilityTypes(),
    Store.DisabilityTypes.selectors.codesSelector,
    expect.arrayContaining(['WH']),
  ],
  [
    'card types',
    fetchDiscountCardTypes(),
    DiscountCardTypes.selectors.discountCardSelector('C01'),
    expect.objectContaining({ code: 'C01' }),
  ],
  [
    'regions',
    Store.FamilyCardInfo.actions.fetchFamilyCardInfo(),
    Store.FamilyCardInfo.selectors.communityCodesSelector,
    expect.arrayContaining([{ code: expect.any(String), label: expect.any(String) }]),
  ],
  [
    'passenger types',
    Store.PassengerTypes.actions.fetchPassengerTypes(),
    Store.PassengerTypes.selectors.dataSelector,
    expect.arrayContaining([{ code: 'A', name: 'Adulte' }]),
  ],
  [
    'packages',
    Store.ServicePackages.actions.fetchServicePackages(),
    Store.ServicePackages.selectors.servicePackagesDictSelector,
    expect.objectContaining({ NEXT: { productFamilyId: 'NEXT', name: 'Basique' } }),
  ],
  [
    'menus',
    Store.StaticContent.actions.fetchStaticContent(),
    Store.StaticContent.selectors.headerMenusSelector,
    expect.any(Array),
  ],
])('loads the %s', async (_, request, selector, loaded) => {
  const { dispatch, select, settle } = startCore();
  expect(select(selector)).not.toEqual(loaded);

  dispatch(request);
  await settle();

  expect(select(selector)).toEqual(loaded);
});

it.each([
  ['a required update', { updatable: true, required: true }, [true, false]],
  ['an optional update', { updatable: true, required: false }, [false, true]],
  ['no update', { updatable: false, required: true }, [false, false]],
  ['an empty response', undefined, [false, false]],
])('decides from %s whether to force or to offer one', async (_, body, verdict) => {
  const { dispatch, select, settle, standIn } = startCore();
  const { needsUpdateSelector, canUpdateWithoutForcingSelector } = CheckVersion.selectors;
  standIn.play({ match: { path: '*/MobileVersion' }, play: 'status', status: 200, body });

  dispatch(CheckVersion.actions.fetchVersion('ios', '1.0.0'));
  await settle();

  expect(select(CheckVersion.selectors.statusSelector)).toBe('success');
  expect([select(needsUpdateSelector), select(canUpdateWithoutForcingSelector)]).toEqual(verdict);
});

it('keeps the response to the newest request, even if an older one arrives later', async () => {
  const { dispatch, select, settle, pass, standIn } = startCore();
  standIn.play({ match: { path: '*/MobileVersion' }, play: 'delay', ms: 5000 });

  dispatch(CheckVersion.actions.fetchVersion('android', '0.9.0'));
  await settle();
  dispatch(CheckVersion.actions.fetchVersion('android', '0.1.0'));
  await pass(5000);

  expect(select(CheckVersion.selectors.needsUpdateSelector)).toBe(true);
});

it('names the display rules that it knows', async () => {
  const { dispatch, select, settle, standIn } = startCore();
  const body = { emailDisplay: 1, idDocumentDisplay: 3, phoneNumberDisplay: 4 };
  standIn.play({ match: { path: '*/DisplayValues' }, play: 'status', status: 200, body });

  dispatch(DisplayValues.actions.fetchDisplayValues());
  await settle();

  expect(select(DisplayValues.selectors.displayValuesSelector)).toEqual({
    emailDisplay: 'mandatory',
    idDocumentDisplay: 'disabled',
  });
});

it.each<[string, Fault]>([
  ['SERVER_ERROR', { match: cardTypes, play: 'status', status: 503 }],
  ['CLIENT_ERROR', { match: cardTypes, play: 'unauthorized', times: 0 }],
  ['NETWORK_ERROR', { match: cardTypes, play: 'cutBefore' }],
  ['TIMEOUT_ERROR', { match: cardTypes, play: 'silence' }],
  ['UNKNOWN_ERROR', { match: cardTypes, play: 'malformed' }],
  [
    'UNKNOWN_ERROR',
    { match: cardTypes, play: 'status', status: 200, body: { message: 'No list' } },
  ],
])(
  'ends a reload with %s, and keeps the list also when errors are reset',
  async (failure, fault) => {
    const { dispatch, select, settle, pass, standIn } = startCore();
    const slice = (state: RootState) => state.discountCardTypes;
    dispatch(fetchDiscountCardTypes());
    await settle();
    const { data } = select(slice);

    standIn.play(fault);
    dispatch(fetchDiscountCardTypes());
    await pass(30_000);

    expect(select(slice)).toEqual({ status: 'error', error: failure, data });
    expect(select(Errors.selectors.hasServerErrorSelector)).toBe(failure === 'SERVER_ERROR');

    dispatch(Errors.actions.reset());
    expect(select(slice)).toEqual({ data });
    expect(select(Errors.selectors.hasServerErrorSelector)).toBe(false);
  },
);

it('sends nothing when the app is refused its token', async () => {
  const { dispatch, select, settle, standIn } = startCore();
  standIn.play({ match: { path: '*/Token/login' }, play: 'unauthorized' });

  dispatch(fetchDiscountCardTypes());
  await settle();

  expect(standIn.log()).toHaveLength(1);
  expect(select(Errors.selectors.errorsSelector)).toEqual({
    APIAuth: 'CLIENT_ERROR',
    discountCardTypes: 'CANCEL_ERROR',
  });
});
