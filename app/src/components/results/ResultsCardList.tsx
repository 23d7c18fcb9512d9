import type { APITypes } from '@zenta/core';
import {
  type ReactElement,
  type ReactNode,
  type RefObject,
  startTransition,
  useEffect,
  useMemo,
  useState,
} from 'react';
import type { ScrollView } from 'react-native';
import { useDeparted } from '#app/components/journey/useDeparted';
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
  const progress = useSlideIn(IN_VIEW, services);
  const departed = useDeparted(services);

  const cards = services.map((service, index) => (
    <JourneyCard
      key={service.id}
      {...actions}
      service={service}
      initial={serviceIdentifierOf(service) === initialService}
      hasLeft={departed.includes(service)}
      containerScrollRef={containerScrollRef}
      vedereviroIsLoading={props.vedereviroIsLoading}
      itemListAccessibleLabel={t('common.accessibility.itemList', {
        rank: index + 1,
        count,
        label: '',
      })}
    />
  ));

  // Cards out of view come in with the last one in view, so whoever scrolls need not wait for them.
  const last = IN_VIEW - 1;
  return progress.slice(0, count).map((animation, index) => (
    <SlideInView key={index} animation={animation}>
      {index < last ? cards[index] : <InBatches>{cards.slice(last)}</InBatches>}
    </SlideInView>
  ));
}

/**
 * Renders the first of its children at once, and the rest in batches that do not block input. Those
 * that are there already do not render again.
 */
function InBatches({ children }: { children: ReactElement[] }) {
  const [drawn, setDrawn] = useState(1);

  useEffect(() => {
    if (drawn >= children.length) return;
    const timer = setTimeout(() => startTransition(() => setDrawn(drawn + BATCH)));
    return () => clearTimeout(timer);
  }, [drawn, children.length]);

  return children.slice(0, drawn);
}

type Actions = UnavailableJourneyActions & Pick<CardsProps, 'onJourneyPressed'>;

/** Stable callbacks, so that a card does not re-render with the screen. */
function useStableActions(actions: Actions) {
  const latest = useLatest(actions);
  // An exchange offers neither resold seats nor alerts.
  const isSale = !!actions.onPressVedereviroInscription;

  return useMemo<UnavailableJourneyActions & { onPress: Actions['onJourneyPressed'] }>(
    () => ({
      onPress: service => latest.current.onJourneyPressed(service),
      ...(isSale && {
        onPressVedereviroInfo: isDirect => latest.current.onPressVedereviroInfo?.(isDirect),
        onPressVedereviroInscription: service =>
          latest.current.onPressVedereviroInscription?.(service),
        onResaleDirect: service => latest.current.onResaleDirect?.(service),
        onSalesOpeningRegistration: (...alert) =>
          latest.current.onSalesOpeningRegistration?.(...alert),
      }),
    }),
    [latest, isSale],
  );
}
