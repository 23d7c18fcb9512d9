import { path, type Query } from '#core/api/address';
import type {
  CardCheck,
  CheckMailResult,
  CmsBlock,
  Day,
  DisabilityType,
  DiscountCardType,
  DisplayValues,
  FamilyCardInfo,
  PassengerType,
  ServicePackage,
  StaticContent,
  StationRecord,
  Token,
  TrafficInfoService,
  VersionCheckResult,
} from '#core/api/records';
import * as shapes from '#core/api/shapes';
import type { Requests } from './requests';

export type CheckMailRequest = { input: string; isClickedOut?: boolean };
export type CardCheckRequest = { identity: string };

export type ServicesQuery =
  | { type: 'itinerary'; date: Day; time: string; origin: string; destination: string }
  | { type: 'serviceNumber'; date: Day; serviceNumber: string }
  | { type: 'station'; date: Day; time: string; station: string };

export const dataOperations = ({ get, post, read, send }: Requests) => ({
  getServicePackages: read<ServicePackage[]>('/Data/packages', shapes.packages),
  getPassengerTypes: read<PassengerType[]>('/Data/getPassengerTypes', shapes.passengerTypes),
  getDisabilityTypes: read<DisabilityType[]>('/Data/getDisabilityTypes', shapes.disabilityTypes),
  getDiscountCardTypes: read<DiscountCardType[]>('/Data/getCardTypes', shapes.discountCardTypes),
  getStaticContent: read<StaticContent>('/Data/GetStaticContent', shapes.staticContent),
  getDisplayValues: read<DisplayValues>('/Data/DisplayValues', shapes.asSent),
  getFamilyCardInfo: read<FamilyCardInfo>('/Data/getFamilyCardInfo', shapes.familyCardInfo),
  getStationsNotServed: read<{ name: string }[]>(
    '/Data/GetStationsNotServed',
    shapes.stationsNotServed,
  ),
  checkMailAPI: send<CheckMailRequest, CheckMailResult>('/Data/CheckMail', shapes.checkedMail),
  checkCardAPI: send<CardCheckRequest, CardCheck>('/card/checkcard', shapes.asSent),

  getPublicStations: (
    token: Token,
    language?: string,
    originStationUIC?: string,
    destinationStationUIC?: string,
  ) =>
    get<StationRecord[]>('/Data/GetStations', {
      token,
      language,
      query: { originStationUIC, destinationStationUIC },
      shape: shapes.stations,
    }),

  getStationsByTrainDate: (
    token: Token,
    language: string | undefined,
    serviceName: string,
    travelDate: Day,
  ) =>
    get<StationRecord[]>('/Data/getStationsByTrainDate', {
      token,
      language,
      query: { service_name: serviceName, travel_date: travelDate },
      shape: shapes.stations,
    }),

  checkVersion: (token: Token, platform: string, version: string) =>
    get<VersionCheckResult>('/Data/MobileVersion', {
      token,
      language: 'fr-FR',
      query: { platform, version },
      shape: shapes.version,
    }),

  getPkPasses: (token: Token, bookingNumber: string, email: string, language?: string) =>
    post<string[]>(path`/Data/${bookingNumber}/pkPasses`, {
      token,
      language,
      body: { email },
      shape: shapes.pkPasses,
    }),

  saleGetCms: (
    token: Token,
    blockNames: readonly string[],
    extraQuery?: Query,
    language?: string,
  ) => {
    const blocks = Object.fromEntries(blockNames.map((name, index) => [`block[${index}]`, name]));
    return get<CmsBlock[]>('/Data/cms', {
      token,
      language,
      query: { ...extraQuery, ...blocks },
      shape: shapes.cmsBlocks,
    });
  },

  getServicesInfo: (body: ServicesQuery, language: string | undefined, token: Token) =>
    post<TrafficInfoService[]>('/Data/getServicesInfo', {
      token,
      language,
      body,
      shape: shapes.trafficInfo,
    }),
});
