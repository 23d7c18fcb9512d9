import type { Voucher } from '../../../api/records';
import type { RootState } from '../../state';
import { userSelector } from '../slices';

const NONE: Voucher[] = [];

export const userVouchersStatusSelector = (state: RootState) => userSelector(state).vouchers.status;
export const userVouchersSelector = (state: RootState) => userSelector(state).vouchers.data ?? NONE;
