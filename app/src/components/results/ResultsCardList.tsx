import type { APITypes } from '@zenta/core';
import {
  type ReactNode,
  type RefObject,
  startTransition,
  useEffect,
  useMemo,
  useState,
} from 'react';
import type { ScrollView } from 'react-native';
import { useLatest } from '#app/design-system/hooks/useLatest';
import { useIntl } from '#app/intl';
import type { UnavailableJourneyActions } from './card/journeyActions';
import { JourneyCard } from './card/JourneyCard';
import { serviceIdentifierOf } from './card/journeyCardModel';
import { emptyResultsOf, type NextDeparture, unexplained } from './emptyResults';
import { NoJourneys } from './NoJourneys';
import { SlideInView, useSlideIn } from './SlideInView';

/** As many cards as fit on a phone's screen. */
const IN_VIEW = 5;
const BATCH = 10;

type CardsProps = UnavailableJourneyActions & {
  services: readonly APITypes.Service[];
  /** In an exchange, the identifier of the booked journey. */
  initialService?: string;
  containerScrollRef?: RefObject<ScrollView | null>;
  onJourneyPressed(service: APITypes.Service): void;
};

export type ResultsCardListProps = CardsProps & {
  blocsCms?: readonly APITypes.CmsBlock[];
  nextDeparture?: NextDeparture | null;
  footerComponent?: ReactNode;
  onDayPressed(date: string): void;
  onModify(): void;
};

export function ResultsCardList(props: ResultsCardListProps) {
  const { blocsCms, nextDeparture, footerComponent, onDayPressed, onModify, ...cards } = props;
  const { t } = useIntl();
  const empty =
    emptyResultsOf(blocsCms, nextDeparture) ??
    (cards.services.length === 0 ? unexplained(t) : undefined);

  return (
    <>
      {empty ? (
        <NoJourneys {...empty} onDayPressed={onDayPressed} onModify={onModify} />
      ) : (
        <Cards {...cards} />
      )}
      {footerComponent}
    </>
  );
}

function Cards({ services, initialService, containerScrollRef, ...props }: CardsProps) {
  const { t } = useIntl();
  const count = services.length;
  const actions = useStableActions(props);
  const drawnCount = useDrawnCount(count);
  // Cards out of view come in with the last one in view, so whoever scrolls need not wait for them.
  const progress = useSlideIn(IN_VIEW, services);

  return services.slice(0, drawnCount).map((service, index) => (
    <SlideInView key={service.id} animation={progress[index] ?? progress.at(-1)}>
      <JourneyCard
        {...actions}
        service={service}
        initial={serviceIdentifierOf(service) === initialService}
        containerScrollRef={containerScrollRef}
        vedereviroIsLoading={props.vedereviroIsLoading}
        itemListAccessibleLabel={t('common.accessibility.itemList', {
          rank: index + 1,
          count,
          label: '',
        })}
      />
    </SlideInView>
  ));
}

/** Visible cards render at once, the rest in batches that do not block input. */
function useDrawnCount(count: number) {
  const [drawn, setDrawn] = useState(IN_VIEW);

  useEffect(() => {
    if (drawn >= count) return;
    const timer = setTimeout(() => startTransition(() => setDrawn(drawn + BATCH)));
    return () => clearTimeout(timer);
  }, [drawn, count]);

  return drawn;
}

type Actions = UnavailableJourneyActions & Pick<CardsProps, 'onJourneyPressed'>;

/** Stable callbacks, so that a card does not re-render with the screen. */
function useStableActions(actions: Actions) {
  const latest = useLatest(actions);
  const offersAlerts = !!actions.onSalesOpeningRegistration;

  return useMemo<UnavailableJourneyActions & { onPress: Actions['onJourneyPressed'] }>(
    () => ({
      onPress: service => latest.current.onJourneyPressed(service),
      onPressVedereviroInfo: isDirect => latest.current.onPressVedereviroInfo?.(isDirect),
      onPressVedereviroInscription: service =>
        latest.current.onPressVedereviroInscription?.(service),
      onResaleDirect: service => latest.current.onResaleDirect?.(service),
      onSalesOpeningRegistration: offersAlerts
        ? (...alert) => latest.current.onSalesOpeningRegistration?.(...alert)
        : undefined,
    }),
    [latest, offersAlerts],
  );
}
