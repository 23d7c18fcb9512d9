// A page without a UI: it times the API client on response bytes that have already arrived.
import { API, type APITypes } from '@zenta/core';
import { APIConfig } from '../../app/src/navigation/store/APIConfig';
import { lyon, paris } from '../../core/src/booking/testing/records';
import { inTurn } from '../measure';

const token = { token: 'public' } as APITypes.Token;
const passengers = [{ type: 'A' as const }];
const query = { origin: paris, destination: lyon, outboundDate: '2026-05-05', passengers };

async function timeSearch(text: string) {
  const bytes = new TextEncoder().encode(text);
  globalThis.fetch = async () =>
    new Response(bytes, { headers: { 'Content-Type': 'application/json' } });

  const search = () => API.getApi(APIConfig).saleJourneySearch(token, query, 'fr-FR');
  const fetchJson = async () => (await fetch('/')).json();
  return {
    ...(await inTurn({ ours: search, plain: fetchJson }, 101)),
    received: (await search()).data,
  };
}

declare global {
  interface Window {
    timeSearch: typeof timeSearch;
  }
}
window.timeSearch = timeSearch;
