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

export function searchOperations({ post }: Requests) {
  const getCalendarPrices = (token: Token, params: PricesQuery) =>
    post<DayPrice[]>('/Calendar/prices', {
      token,
      body: withSortedPassengers(params),
      shape: shapes.dayPrices,
    });

  return {
    getCalendarPrices,
    saleGetCalendarPrices: getCalendarPrices,

    saleGetCalendarPivotPrices: (token: Token, params: PivotQuery) =>
      post<PivotPrice[]>('/Calendar/pricesPivotTable', {
        token,
        body: withSortedPassengers(params),
        shape: shapes.pivotPrices,
      }),

    saleJourneySearch: (token: Token, params: JourneysQuery, language?: string) =>
      post<JourneySearchServices>('/Sale/journeysearch', {
        token,
        language,
        body: withStationCodes(withSortedPassengers(params)),
        shape: shapes.searchResults,
      }),

    saleGetZentaland: (token: Token, params: PriceMapQuery, language?: string) =>
      post<PriceMap>('/zentaland/data', {
        token,
        language,
        body: withSortedPassengers(params),
        shape: shapes.priceMap,
      }),

    afterSaleGetCalendarPrices: (
      token: Token,
      { bookingNumber, ...params }: PricesQuery & Exchange,
    ) =>
      post<DayPrice[]>(path`/afterSale/${bookingNumber}/Calendar/prices`, {
        token,
        body: withSortedPassengers(params),
        shape: shapes.dayPrices,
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
