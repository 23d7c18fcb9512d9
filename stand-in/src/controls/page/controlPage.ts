import type { BackEnd } from '../../frame/backEnd';
import { html } from '../../pages/html';
import { htmlResponse } from '../../pages/layout';
import { bookingsTable, mailsTable, requestsTable } from './happenings';
import { button, live, section } from './parts';
import { script } from './script';
import { connectionSwitch, content, disruption, expiry, faults, settingsForm } from './steering';
import { style } from './style';
import { thingsToTry } from './thingsToTry';

/** The page on which a person inspects and controls the back end. */
export function controlPage(backEnd: BackEnd) {
  const world = backEnd.open();

  const body = html`
    <header>
      <h1><b>ZENTA</b> stand-in back end</h1>
      ${connectionSwitch(backEnd.isOffline)} ${button('POST reset', 'Reset everything')}
      <a href="/" target="app">Open the app</a>
    </header>
    <main>
      <div>
        ${section('bookings', 'Bookings', live('bookings', bookingsTable(world)))}
        ${section('mails', 'Emails', live('mails', mailsTable(world.state.mails)))}
        ${section('requests', 'Requests', live('requests', requestsTable(backEnd.log)))}
        ${section('settings', 'Settings', settingsForm(backEnd.settings))}
      </div>
      <div>
        ${section('try', 'What to try', thingsToTry())}
        ${section('faults', 'Faults', faults(backEnd.faults))}
        ${section('disruption', 'Disruption', disruption())}
        ${section('expiry', 'Sessions and holds', expiry())}
        ${section('content', 'Content', content())}
      </div>
    </main>
    ${script}
  `;
  return htmlResponse({ language: 'en', title: 'ZENTA stand-in', style, body });
}
