import { type CommonTypes, Utils } from '@zenta/core';
import { useSelector } from 'react-redux';

type RootState = CommonTypes.RootState;

/** Reads the store for a report. What fails reads as nothing: no report may break its page. */
export const useReading = <Value>(read: (state: RootState) => Value) =>
  useSelector((state: RootState) => {
    try {
      return read(state);
    } catch (error) {
      console.error('A report could not be put together', error);
      return undefined;
    }
  }, Utils.isSameData);
