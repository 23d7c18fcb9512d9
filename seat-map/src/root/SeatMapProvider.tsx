import { useEffect, useEffectEvent, useMemo, useReducer } from 'react';
import { isBabyPassenger, passengersWithSeatOf } from '../data/parameters';
import type { SeatMapData } from '../data/seatMapData';
import { createActions } from '../selection/actions';
import { applySeatsFilter } from '../selection/filter';
import { lostSeatsOf } from '../selection/lostSeats';
import { seatTypesFor, totalPriceOf } from '../selection/prices';
import { getInitialSelection, seatMapReducer } from '../selection/selection';
import { submitSeats } from '../selection/submit';
import { seatMapDefaultTheme, type SeatMapTheme } from '../theme';
import { Context, type SeatMapContext, ThemeContext } from './context';
import type { SeatMapProps, SeatMapRenderProps } from './props';

type Props = SeatMapProps & { data: SeatMapData; refresh(): void };

/** Holds the selection, which outlives every refresh of the data. */
export function SeatMapProvider(props: Props) {
  const context = useContextValue(props);
  useLostSeatsWatcher(context, props.onSeatsLost);
  useWhenTrue(props.data.trainIsFull, props.onFullTrain);
  useWhenTrue(props.data.hasEnoughSeats === false, props.onHasNotEnoughSeats);

  return (
    <ThemeContext value={context.config.theme}>
      <Context value={context}>{props.children(resultsOf(context, props.refresh))}</Context>
    </ThemeContext>
  );
}

function useContextValue({ API, parameters, theme, priceFormatter, data }: Props): SeatMapContext {
  const passengersWithSeat = passengersWithSeatOf(parameters);
  const babyPassengersCount = parameters.passengers?.filter(isBabyPassenger).length ?? 0;
  const initial = getInitialSelection(passengersWithSeat, data, parameters.allocateInitialSeats);
  // The seats of a sale are not paid yet, so starting again gives them up.
  const restart = parameters.afterSale ? initial : getInitialSelection(passengersWithSeat, data);
  const mergedTheme = useMergedTheme(theme);
  const [selection, dispatch] = useReducer(seatMapReducer, initial);

  return {
    config: { API, theme: mergedTheme },
    parameters,
    selection,
    actions: createActions(dispatch, restart),
    data,
    passengersWithSeat,
    hasBabyPassengers: babyPassengersCount > 0,
    babyPassengersCount,
    utils: { priceFormatter },
  };
}

/** Keeps its identity while the colours stay the same. */
function useMergedTheme(theme: Props['theme']) {
  const colors = JSON.stringify(theme?.colors ?? {});
  return useMemo<SeatMapTheme>(
    () => ({ colors: { ...seatMapDefaultTheme.colors, ...JSON.parse(colors) } }),
    [colors],
  );
}

function useLostSeatsWatcher(context: SeatMapContext, onSeatsLost: Props['onSeatsLost']) {
  const { data, selection, actions } = context;
  const lost = lostSeatsOf(selection.seats, data);

  useWhenTrue(lost.length > 0, () => {
    actions.removePassengerSeats(lost.map(({ passengerId }) => passengerId));
    onSeatsLost?.(lost);
  });
}

function useWhenTrue(condition: boolean, effect?: () => void) {
  const run = useEffectEvent(() => effect?.());
  useEffect(() => {
    if (condition) run();
  }, [condition]);
}

function resultsOf(context: SeatMapContext, refresh: () => void): SeatMapRenderProps {
  const { config, parameters, selection, actions, data, passengersWithSeat } = context;
  const { colors } = config.theme;

  return {
    seatsForSelectedPassenger: seatTypesFor(selection.passenger, data, colors),
    numberOfSeats: {
      allocated: Object.values(selection.seats).filter(Boolean).length,
      total: passengersWithSeat.length,
    },
    totalPrice: totalPriceOf(selection.seats, data),
    carriageSelected: selection.carriage,
    floorSelected: selection.floor,
    reset: actions.resetSeatMap,
    applySeatsFilter: (code, platform) => applySeatsFilter(context, code, platform),
    seatsFilter: selection.seatsFilter,
    noFilteredSeatsAvailable: selection.noFilteredSeatsAvailable,
    readOnlyData: data,
    trainIsFull: data.trainIsFull,
    colorsBySeatCode: colors,

    submit: () =>
      submitSeats(config.API, parameters, data, selection.seats).catch(failure => {
        // The usual cause is a seat that was just taken, and reloading the map shows which.
        refresh();
        throw failure;
      }),
  };
}
