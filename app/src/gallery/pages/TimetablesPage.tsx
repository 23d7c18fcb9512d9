import type { APITypes } from '@zenta/core';
import { ErrorMessageBadge } from '#app/components/journey/ErrorMessageBadge';
import { SegmentTimingList } from '#app/components/journey/timing/SegmentTimingList';
import { JourneyRecap, JourneyReminder, SegmentsBadge, SegmentTiming } from '#app/DesignSystem';
import { Page, Specimen, useReport } from '#app/gallery/Specimen';

const at = (time: string) => `2026-05-20T${time}:00+02:00`;

const train = (
  serviceName: string,
  [from, leaves]: [string, string],
  [to, arrives]: [string, string],
) => ({
  serviceName,
  serviceType: { code: serviceName < '7900' ? 'ZENTA' : 'ZENTA_LC' } as const,
  departureStation: { name: from, UICStationCode: from, departureTimestamp: at(leaves) },
  arrivalStation: { name: to, UICStationCode: to, arrivalTimestamp: at(arrives) },
});

const AIRPORT = 'Aéroport Saint-Martin-des-Champs Terminal 2';
const FIRST = train('7801', [AIRPORT, '08:04'], ['Paris Est', '09:00']);
const SECOND = train('7951', ['Paris Sud', '09:40'], ['Melun', '10:20']);
const THIRD = train('7803', ['Melun', '10:29'], ['Dijon', '12:05']);
const THREE = [FIRST, SECOND, THIRD];

const WITH_MAP = {
  ...FIRST,
  departureStation: {
    ...FIRST.departureStation,
    acces: 'Hall 2',
    accesPlan: 'Plan de la gare',
    accesUrl: '/pages/plan',
  },
  arrivalStation: { ...FIRST.arrivalStation, acces: 'Métro ligne 5, sortie A' },
};

const onTime = (time: string) => ({ time: at(time), realTime: at(time), blocked: false });
const late = (time: string, realTime: string) => ({
  ...onTime(time),
  realTime: at(realTime),
  event: { delay: 15, message: '' },
});
const blocked = (time: string) => ({ ...onTime(time), blocked: true });
const stop = (name: string, event: APITypes.StopEvent) => ({
  station: { name, uicCode: name },
  arrival: event,
  departure: event,
  platform: null,
});

const DELAY = { departure: late('08:04', '08:19'), arrival: late('09:00', '09:15') };

const LIVE = {
  segmentsDelayEvents: [
    DELAY,
    { departure: onTime('09:40'), arrival: onTime('10:20') },
    { departure: onTime('10:29'), arrival: blocked('12:05') },
  ],
  segmentsPlatforms: [{ departure: '4', arrival: 'K' }],
  segmentsStops: [
    [
      stop(AIRPORT, DELAY.departure),
      stop('Meaux', late('08:20', '08:35')),
      stop('Chelles', blocked('08:40')),
      stop('Paris Est', DELAY.arrival),
    ],
  ],
};

export function TimetablesPage() {
  const [shown, report] = useReport();

  return (
    <Page>
      <Specimen title="JourneyReminder">
        <JourneyReminder centered origin={{ name: 'Paris Sud' }} destination={{ name: 'Dijon' }} />
        <JourneyReminder isSmall origin={{ name: 'Paris' }} destination={{ name: 'Melun' }} />
        <JourneyReminder
          origin={{ name: AIRPORT }}
          destination={{ name: 'Lyon', description: 'Toutes les gares' }}
          icon="calendarMonth16"
          iconAccessibilityLabel="Modifier"
          onPress={() => report('pressed')}
        />
        {shown}
      </Specimen>
      <Specimen title="SegmentTiming.Horizontal">
        <SegmentTiming.Horizontal segments={THREE} />
        <SegmentTiming.Horizontal
          segments={[FIRST]}
          serviceInfo={{ travelDeparture: DELAY.departure, travelArrival: blocked('09:00') }}
        />
        <SegmentsBadge segments={[FIRST]} />
        <SegmentsBadge segments={THREE} />
      </Specimen>
      <Specimen title="SegmentTimingList, with live news" ground="page">
        <SegmentTimingList segments={THREE} presentation="shadowed" showServiceName {...LIVE} />
      </Specimen>
      <Specimen title="SegmentTimingList, flat">
        <SegmentTimingList segments={[WITH_MAP, SECOND]} isAccesPlanRoute showServiceName />
      </Specimen>
      <Specimen title="SegmentTimingList, cancelled" ground="page">
        <SegmentTimingList
          presentation="shadowed"
          segments={[
            {
              ...THIRD,
              serviceCrossedOut: true,
              cancelOverrides: [{ herited: false, displayPinkTitle: 'Train supprimé' }],
            },
          ]}
        />
        <ErrorMessageBadge title="Gare non desservie" message="Ce train ne s'arrête pas à Dijon." />
      </Specimen>
      <Specimen title="JourneyRecap">
        <JourneyRecap
          serviceInfos={{
            ...THIRD,
            departureStation: SECOND.departureStation,
            segments: [SECOND, THIRD],
          }}
          includedList={[
            { text: 'bagages', count: 2, iconNames: ['bag16', 'handLuggage16'] },
            { text: 'Place assise' },
          ]}
        />
      </Specimen>
    </Page>
  );
}
