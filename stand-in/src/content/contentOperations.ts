import type { Call, Operations } from '../frame/operation';
import { codes } from '../railway/network';
import { homeBlocks } from './homeBlocks';
import { optionBlocks } from './optionBlocks';
import { travelBlocks } from './travelBlocks';

export type Blocks = Record<string, { title: string; content: string }>;

export const contentOperations = {
  saleGetCms: {
    route: 'GET /Data/cms',
    bearer: 'P',
    handle(call) {
      const written = writtenBlocks(call);
      return askedNames(call).flatMap(name => {
        const block = call.state.content.get(`${call.language} ${name}`) ?? written.get(name);
        return block ? [{ ...block, name }] : [];
      });
    },
  },
} satisfies Operations;

const writtenBlocks = (call: Call) =>
  new Map(Object.entries({ ...homeBlocks(call), ...optionBlocks(call), ...travelBlocks(call) }));

function askedNames({ url: { searchParams } }: Call) {
  const places = [searchParams.get('origin'), searchParams.get('destination')];
  return Array.from(searchParams)
    .filter(([field]) => /^block\[\d+\]$/.test(field))
    .map(([, name]) => name)
    .filter(name => name !== 'RESULT_VIRELO' || places.includes(codes.barcelona));
}
