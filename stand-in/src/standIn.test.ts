import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createListener, createStandIn } from '.';

it('serves over a real connection, and cuts it while offline', async () => {
  const server = createServer(createListener());
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  const origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const post = (path: string, body: object) =>
    fetch(origin + path, { method: 'POST', body: JSON.stringify(body) });
  const logIn = () => post('/sales/api/Token/login', { username: 'app', password: 'app' });

  try {
    const { token } = await (await logIn()).json();
    const headers = { Authorization: `Bearer ${token}` };
    const response = await fetch(`${origin}/sales/api/Crm/getCreateConnectUrl`, { headers });
    expect(await response.json()).toEqual({
      create_connect_url: `${origin}/sales/connect/create?lang=fr`,
    });

    await post('/standin/offline', { on: true });
    await expect(logIn()).rejects.toThrow('fetch failed');
    expect(await (await fetch(`${origin}/standin/`)).text()).toContain('Go online');
  } finally {
    server.close();
    server.closeAllConnections();
  }
});

it.each([
  ['localhost:8081', 200],
  ['192.168.1.20:4010', 200],
  ['[::1]:4010', 200],
  ['rebound.example:4010', 403],
  ['127.0.0.1.rebound.example', 403],
])('answers at %s with %i', async (host, status) => {
  const { fetch } = createStandIn();
  expect((await fetch(new Request(`http://${host}/standin/settings`))).status).toBe(status);
});
