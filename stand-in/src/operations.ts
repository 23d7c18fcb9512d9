import { afterSaleOperations } from './afterSale/afterSaleOperations';
import { lookUpOperations } from './afterSale/lookUpOperations';
import { contentOperations } from './content/contentOperations';
import { accountOperations } from './customers/accountOperations';
import { tokenOperations } from './customers/tokenOperations';
import type { Operations } from './frame/operation';
import { paymentOperations } from './payment/paymentOperations';
import { refundOperations } from './payment/refundOperations';
import { trafficOperations } from './railway/trafficOperations';
import { cardOperations } from './reference/cardOperations';
import { referenceOperations } from './reference/referenceOperations';
import { buyerOperations } from './resale/buyerOperations';
import { sellerOperations } from './resale/sellerOperations';
import { saleOperations } from './sale/saleOperations';
import { searchOperations } from './search/searchOperations';
import { seatOperations } from './seats/seatOperations';

/** An operation of the app that is missing here breaks the build. */
export const operations: Required<Operations> = {
  ...tokenOperations,
  ...accountOperations,
  ...referenceOperations,
  ...cardOperations,
  ...contentOperations,
  ...trafficOperations,
  ...searchOperations,
  ...saleOperations,
  ...seatOperations,
  ...paymentOperations,
  ...lookUpOperations,
  ...afterSaleOperations,
  ...refundOperations,
  ...buyerOperations,
  ...sellerOperations,
};
