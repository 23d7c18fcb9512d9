import { path } from '#core/api/address';
import type { BookingReference, JourneysQuery, Party, PricesQuery } from '#core/api/bodies';
import type {
  Day,
  DayPrice,
  JourneySearchServices,
  Option,
  PivotPrice,
  PriceMap,
  Token,
} from '#core/api/records';
import * as shapes from '#core/api/shapes';
import { withSortedPassengers, type Requests } from './requests';

export interface PivotQuery extends Party {
  origin: string;
  destination: string;
  outboundBeginDate: Day;
  outboundEndDate: Day;
  inboundBeginDate: Day;
  inboundEndDate: Day;
}

interface PriceMapQuery extends Party {
  origin: string;
  outboundDate?: Day;
  inboundDate?: Day | null;
}

type Exchange = BookingReference & { options?: Option[]; herited?: boolean };

const withStationCodes = <Params extends JourneysQuery>(params: Params) => ({
  ...params,
  origin: params.origin.UICStationCode,
  destination: params.destination.UICStationCode,
});

export function searchOperations({ post, postForList }: Requests) {
  const getCalendarPrices = (token: Token, params: PricesQuery) =>
    postForList<DayPrice>('/Calendar/prices', { token, body: withSortedPassengers(params) });

  return {
    getCalendarPrices,
    saleGetCalendarPrices: getCalendarPrices,

    saleGetCalendarPivotPrices: (token: Token, params: PivotQuery) =>
      postForList<PivotPrice>('/Calendar/pricesPivotTable', {
        token,
        body: withSortedPassengers(params),
      }),

    saleJourneySearch: (token: Token, params: JourneysQuery, language?: string) =>
      post<JourneySearchServices>('/Sale/journeysearch', {
        token,
        language,
        body: withStationCodes(withSortedPassengers(params)),
        shape: shapes.searchResults,
      }),

    saleGetZentaland: (token: Token, params: PriceMapQuery, language?: string) =>
      post<PriceMap>('/zentaland/data', { token, language, body: withSortedPassengers(params) }),

    afterSaleGetCalendarPrices: (
      token: Token,
      { bookingNumber, ...params }: PricesQuery & Exchange,
    ) =>
      postForList<DayPrice>(path`/afterSale/${bookingNumber}/Calendar/prices`, {
        token,
        body: withSortedPassengers(params),
      }),

    afterSaleJourneySearch: (
      token: Token,
      { bookingNumber, ...params }: JourneysQuery & Exchange,
      language?: string,
    ) =>
      post<JourneySearchServices>(path`/AfterSale/${bookingNumber}/journeysearch`, {
        token,
        language,
        body: withStationCodes(params),
        shape: shapes.searchResults,
      }),
  };
}
