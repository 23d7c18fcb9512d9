import { act, screen } from '@testing-library/react-native';
import { type APITypes, Store } from '@zenta/core';
import { pass, startApp } from '#app/testing/startApp';

type Fault = Omit<Parameters<Awaited<ReturnType<typeof startApp>>['standIn']['play']>[0], 'match'>;

const NETWORK = /^Check the data you entered and your Internet connection/;
const SERVER = /^Oops, the server has encountered an internal error/;
const SESSION = 'Your session has expired';
const REQUEST = '/Crm/newPassword';
const TOKEN = '/Token/login';

it.each<[string, string, Fault, APITypes.Cause, boolean, RegExp | string]>([
  ['401', REQUEST, { play: 'unauthorized' }, 'session', false, SESSION],
  [
    '409, which may refuse the copy of a request',
    REQUEST,
    { play: 'status', status: 409 },
    'rules',
    true,
    NETWORK,
  ],
  ['another refusal', REQUEST, { play: 'status', status: 422 }, 'rules', false, NETWORK],
  [
    'an error record',
    REQUEST,
    { play: 'status', status: 200, body: { error: { code: 1 } } },
    'rules',
    false,
    NETWORK,
  ],
  ['a server error', REQUEST, { play: 'status', status: 503 }, 'server', true, SERVER],
  ['nothing usable', REQUEST, { play: 'empty' }, 'server', true, SERVER],
  ['no response', REQUEST, { play: 'cutAfter' }, 'connection', true, NETWORK],
  [
    'the login page of a Wi-Fi',
    REQUEST,
    { play: 'status', status: 200, body: '<h1>Wi-Fi</h1>' },
    'connection',
    true,
    NETWORK,
  ],
  ['no token, for a server error', TOKEN, { play: 'status', status: 503 }, 'server', false, SERVER],
  [
    'no token, for want of a connection',
    TOKEN,
    { play: 'cutBefore' },
    'connection',
    false,
    NETWORK,
  ],
])(
  'tells what became of a request that got %s',
  async (_, path, fault, cause, mayBeDone, words) => {
    const { standIn, dispatch, request, modals } = await startApp({ locale: 'en-GB' });
    act(() => dispatch(Store.APIAuth.actions.logout()));
    standIn.play({ match: { path }, times: 0, ...fault });

    const asking = request(Store.User.actions.newPassword, { email: 'alice@example.test' });
    const failure = asking.catch((problem: unknown) => problem);
    await pass(2_000);
    expect(await failure).toMatchObject({ fate: { cause, mayBeDone } });

    act(() => modals.navigate('ErrorModal', { cause }));
    await pass();
    expect(screen.getByText(words)).toBeOnTheScreen();
  },
);
