import type { Voucher } from '../../../api/records';
import { createActionWithCallback, createResultAction } from '../../actions';

export const fetchVouchers = createActionWithCallback<Voucher[]>()('afterSale/vouchers/fetch');
export const fetchedVouchers = createResultAction<Voucher[]>('afterSale/vouchers/fetched');
