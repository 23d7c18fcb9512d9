import { takeLeading } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { sagaWithCallback } from '../../saga';
import { askAsBuyer } from '../ensureSaleToken';
import { registerSalesOpeningNotification } from './actions';

export function* watchSalesOpeningNotification() {
  yield takeLeading(registerSalesOpeningNotification.type, sagaWithCallback(register));
}

const register = ({ payload }: ReturnType<typeof registerSalesOpeningNotification>) =>
  askAsBuyer((token, language) =>
    getApi().saleRegisterSalesOpeningNotification(token, payload, language),
  );
