import { findFocusedRoute, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { settings } from '@zenta/core';
import { push } from '#app/phone/notifications/push';
import { isBrowser } from '#app/phone/platform';
import { links } from '#app/phone/web/links';
import { browserPage } from '#app/phone/window/browserPage';
import type { RootRoutes } from '#app/routes';
import { LINK_PATHS } from './paths';
import { searchParamsOf } from './searchParams';

const ORIGIN = `https://${settings.DEEP_LINKING_DOMAIN}`;
const BROWSER_REQUEST = 'open_browser=1';

const patternOf = (route: keyof typeof LINK_PATHS) => `:language/${LINK_PATHS[route]}`;

/** All that a link hands on. Anybody can write one, and pages show what their parameters say. */
const FIELDS: Record<string, string[]> = {
  ResetPassword: ['e', 'securityCode'],
  CheckMailVarnConnect: ['email', 'funnelType', 'fromInviteToConnect'],
  VedereviroProposal: ['matching_id', 'token'],
  Booking: ['encryptedData', 'action'],
  PreRefundDetails: ['token'],
};

const config: LinkingOptions<RootRoutes>['config'] = {
  initialRouteName: 'RootTabs',
  screens: {
    RootTabs: { screens: { SearchEngine: patternOf('SearchEngine') } },
    User: {
      screens: {
        ResetPassword: patternOf('ResetPassword'),
        CheckMailVarnConnect: patternOf('CheckMailVarnConnect'),
      },
    },
    Sales: { screens: { VedereviroProposal: patternOf('VedereviroProposal') } },
    AfterSales: {
      screens: {
        Booking: {
          path: patternOf('Booking'),
          // A plus sign that was not encoded arrives as a space.
          parse: { encryptedData: (text: string) => text.replaceAll(' ', '+') },
        },
        PreRefundDetails: patternOf('PreRefundDetails'),
      },
    },
    Mores: { screens: { Notification: patternOf('Notification') } },
  },
};

function stateOf(address: string) {
  const [, path = '', query = ''] = /^([^?#]*)\??([^#]*)/.exec(address) ?? [];
  if (path.includes(LINK_PATHS.SearchEngine)) {
    const home = { name: 'SearchEngine', params: searchParamsOf(query) };
    return { routes: [{ name: 'RootTabs', state: { routes: [home] } }] };
  }
  try {
    const target = getStateFromPath(path, config);
    const fields = (target && FIELDS[findFocusedRoute(target)?.name ?? '']) ?? [];
    // Screens expect strings. A repeated field would be parsed as a list, and one without "=" as
    // null.
    const texts = Object.fromEntries(
      [...new URLSearchParams(query)].filter(([field]) => fields.includes(field)),
    );
    return getStateFromPath(`${path}?${new URLSearchParams(texts)}`, config);
  } catch {
    // A path that cannot be decoded leads nowhere, like any other that matches nothing.
  }
}

/** The path and query of a link to the app. A host that only begins like ours is another host. */
export function pathOf(link: string) {
  const isOurs = link.toLowerCase().startsWith(`${ORIGIN.toLowerCase()}/`);
  return isOurs ? link.slice(ORIGIN.length) : undefined;
}

/** Opens the link in the browser if it asks for that, and returns whether it did. */
function sendToBrowser(link: string) {
  if (!link.includes(BROWSER_REQUEST)) return false;

  const address = link.replace(/\?open_browser=1&/, '?').replace(/[?&]open_browser=1/, '');
  // Any other app can send us a link, and must not be able to dial or open files through us.
  if (/^https?:/i.test(address)) links.openInBrowser(address).catch(() => {});
  return true;
}

/** A phone names the starting link again when the screens start again, as they do after a crash. */
const followed = new Set<string>();

async function startingLink() {
  if (!isBrowser) return push.initialLink();
  const path = browserPage.takePath();
  return path && ORIGIN + path;
}

export const linkingConfig = {
  // `useLinks` handles the links. The container would delay the screens until the push service has
  // responded, and in a browser it would write their parameters into the address bar.
  enabled: false,
  prefixes: [ORIGIN],
  config,
  getStateFromPath: stateOf,

  async getInitialURL() {
    const link = await startingLink().catch(() => undefined);
    if (!link || followed.has(link)) return undefined;
    followed.add(link);
    return sendToBrowser(link) ? undefined : link;
  },

  subscribe: (listener: (link: string) => void) =>
    links.onLink(link => {
      followed.add(link);
      if (!sendToBrowser(link)) listener(link);
    }),
} satisfies LinkingOptions<RootRoutes>;
