import type { Voucher } from '../../../api/records';
import { createActionWithCallback, createResultAction } from '../../actions';

export const fetchVouchers = createActionWithCallback()('user/vouchers/fetchVouchers');
export const fetchedVouchers = createResultAction<Voucher[]>('user/vouchers/fetchedVouchers');
