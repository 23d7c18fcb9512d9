import type {
  CmsBlock,
  DayPrice,
  JourneySearchServices,
  Package,
  PivotPrice,
  PriceMap,
  Service,
  ServiceSegment,
} from '#core/api/records';
import { serviceType } from './booking';
import { options } from './options';
import {
  amount,
  count,
  listOf,
  listResponse,
  optional,
  orNull,
  plainRecord,
  record,
  recordOrNull,
  text,
  texts,
  wholeList,
} from './shape';
import { ends } from './stations';

const block = record<CmsBlock>({ name: text, title: text, content: text });
const blocks = listOf(block);
export const cmsBlocks = listResponse(block);

const content = record({ content: text<string> });

const segment = record<ServiceSegment>({
  ...ends,
  id: text,
  serviceName: text,
  serviceDate: text,
  productFamilyId: text,
  serviceType,
  options: optional(options),
  travelInfo: listOf(content),
  restrictionException: recordOrNull({ message: text }),
});

const offer = record<Package>({
  offerId: text,
  productFamilyId: text,
  name: text,
  description: texts,
  price: amount,
  originalPrice: amount,
  physicalRemainingSeats: amount,
  requiredOptions: listOf(record({ name: text, productCode: text, quantity: count })),
  segmentsDetails: listOf(
    record<Package['segmentsDetails'][number]>({
      serviceIdentifier: text,
      name: text,
      productFamilyId: text,
      description: texts,
    }),
  ),
  passengers: listOf(record<Package['passengers'][number]>({ type: text })),
});

const service = record<Service>({
  ...ends,
  id: text,
  serviceDate: text,
  price: orNull(amount),
  originalPrice: amount,
  remainingSeats: orNull(amount),
  packages: listOf(offer),
  segments: wholeList(segment, 1),
  registrationSalesOpening: plainRecord({}),
  resBannerTxt: recordOrNull({ title: text, content: text }),
  resBannerImg: recordOrNull({ content: text }),
  vedereviro: plainRecord<Service['vedereviro']>({
    waitingSlot: orNull(amount),
    vedereviroPrices: recordOrNull({ adults: count, children: count, total: count }),
  }),
});

const nextDeparture = recordOrNull({ label: text<string>, date: text<string> });

export const searchResults = optional(
  record<JourneySearchServices>({
    outbound: listOf(service),
    inbound: optional(listOf(service)),
    blocsCmsOutbound: blocks,
    blocsCmsInbound: blocks,
    nextDepartureOutbound: nextDeparture,
    nextDepartureInbound: nextDeparture,
  }),
);

export const dayPrices = listResponse(record<DayPrice>({ date: text, price: orNull(amount) }));

export const pivotPrices = listResponse(
  record<PivotPrice>({ outboundDate: text, inboundDate: text, price: orNull(amount) }),
);

const mapPrices = listOf(
  record<PriceMap['destinations'][number]['bestPriceMonoSegment'][number]>({
    typeTrain: text,
    price: count,
    outboundDate: text,
  }),
);

export const priceMap = optional(
  record<PriceMap>({
    origin: text,
    destinations: listOf(
      record({
        destination: text,
        bestPriceMonoSegment: mapPrices,
        bestPriceMultiSegment: mapPrices,
      }),
    ),
  }),
);
