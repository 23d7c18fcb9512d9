import { useState } from 'react';
import { PriceDetailGroups } from '#app/components/cart-summary/PriceDetailGroups';
import { ColouredTile } from '#app/components/tiles/ColouredTile';
import { TileCard } from '#app/components/tiles/TileCard';
import { VouchersBlock } from '#app/components/vouchers/VouchersBlock';
import { Box } from '#app/design-system/primitives';
import { BookingPrices } from '#app/DesignSystem';
import { Page, Specimen, useReport } from '#app/gallery/Specimen';

const CHANGE = {
  outbound: 45,
  initialTotal: 90,
  newTotal: 96.5,
  newOutboundTicket: 41.5,
  outboundTicketDifference: 0,
  outboundProvisionalCompensationFees: 3.5,
  totalExchangeProvisionalFees: 10,
  totalVouchers: 4,
  leftToPay: 6,
};

const ACCOUNT_VOUCHERS = [
  { code: 'ALICE001', remainingAmount: 25, expirationDate: '2027-05-04' },
  { code: 'ALICE002', remainingAmount: 118.5, expirationDate: '2027-05-04' },
  { code: 'A-VERY-LONG-VOUCHER-CODE', remainingAmount: 0.5, expirationDate: '2027-05-04' },
];

export function PricesPage() {
  const [shown, report] = useReport();

  return (
    <Page>
      <Specimen title="BookingPrices: a sale that costs nothing">
        <BookingPrices
          scope="sale"
          state="provisional"
          totalPrices={{
            outbound: 12.5,
            inbound: 0,
            totalVouchers: 10,
            totalDiscount: 2.5,
            total: 0,
          }}
        />
      </Specimen>
      <Specimen title="BookingPrices: an exchange">
        <BookingPrices
          scope="after-sale"
          state="provisional"
          direction="outbound"
          isExchangeTunnel
          hasDiscountCard
          totalPrices={CHANGE}
        />
      </Specimen>
      <Specimen title="BookingPrices: a modification">
        <BookingPrices scope="after-sale" state="provisional" totalPrices={CHANGE} />
      </Specimen>
      <Specimen title="PriceDetailGroups">
        <PriceDetailGroups
          title="Options"
          titleDetails="Pour tout le trajet"
          marginTop={false}
          details={[
            { label: 'Bagage supplémentaire', count: 2, price: { amount: 5 } },
            { title: 'Paris Est - Melun', details: [{ label: 'Place solo', price: 'inclus' }] },
          ]}
        />
      </Specimen>
      <Specimen title="VouchersBlock">
        <Vouchers />
      </Specimen>
      <Specimen title="TileCard" ground="page">
        <TileCard
          contentLeft={<ColouredTile icon="journey48" isSecondary />}
          contentRight={{
            title: 'Week-end en famille chez les grands-parents',
            content: 'Paris - Dijon',
            link: { name: 'Modifier', onPress: () => report('link') },
          }}
          onPress={() => report('card')}
        />
        <TileCard
          disabled
          contentLeft={<ColouredTile icon="ticket48" disabled />}
          contentRight={{ title: 'ALICE006', button: { name: 'Activer', onPress() {} } }}
        />
        {shown}
      </Specimen>
    </Page>
  );
}

function Vouchers() {
  const [vouchers, setVouchers] = useState([{ code: 'PROMO5', amount: 5, type: 'DISCOUNT' }]);
  const without = (code: string) => vouchers.filter(voucher => voucher.code !== code);

  return (
    <Box>
      <VouchersBlock
        vouchers={vouchers}
        userVouchers={ACCOUNT_VOUCHERS}
        onAdd={code => setVouchers([...without(code), { code, amount: 10, type: 'VOUCHER' }])}
        onDelete={code => setVouchers(without(code))}
      />
    </Box>
  );
}
