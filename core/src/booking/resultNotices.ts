import type { Service } from '#core/api/records';

/** The travel information that every result carries, to be shown once above the list. */
export function extractGlobalTravelInfo(services: readonly Service[] = []) {
  const carriersByText = new Map<string, Set<string>>();

  for (const { id, departureStation, arrivalStation, segments } of services) {
    const key = `${id}|${departureStation.departureTimestamp}|${arrivalStation.arrivalTimestamp}`;

    for (const { content } of segments.flatMap(segment => segment.travelInfo ?? [])) {
      if (content) carriersByText.set(content, (carriersByText.get(content) ?? new Set()).add(key));
    }
  }

  return [...carriersByText]
    .filter(([, carriers]) => carriers.size === services.length)
    .map(([text]) => text);
}

export function extractResBannerInfo(services: readonly Service[] = []) {
  for (const { resBannerTxt, resBannerImg } of services) {
    if (isFilled(resBannerTxt) && isFilled(resBannerImg)) return { resBannerTxt, resBannerImg };
  }
  return undefined;
}

const isFilled = <Block extends object>(block: Block | null): block is Block =>
  Object.values(block ?? {}).some(Boolean);
