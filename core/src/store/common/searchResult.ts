import { createAction, type Action } from '@reduxjs/toolkit';
import type { Day, DayPrice } from '#core/api/records';
import { asResult, type Creator, type Result, type ResultArgs } from '#core/store/actions';

/** Builds the creator of a result action that carries the parameters of its search. */
export const createSearchResultAction = <Params, Data>(type: string) =>
  createAction(type, (params: Params, ...outcome: ResultArgs<Data>) => ({
    ...asResult(...outcome),
    meta: { params },
  })) as unknown as Creator<
    [params: Params, ...ResultArgs<Data>],
    Action & Result<Data> & { meta: { params: Params } }
  >;

/** A day whose price has not come yet holds its date alone. */
export type DayPrices = Record<Day, Pick<DayPrice, 'date'> & Partial<DayPrice>>;

export const byDate = (days: DayPrices[Day][]): DayPrices =>
  Object.fromEntries(days.map(day => [day.date, day]));
