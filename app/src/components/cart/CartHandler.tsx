import { use, useEffect, useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeyboard } from '#app/design-system/hooks/useKeyboard';
import { isIOS } from '#app/design-system/platformHelpers';
import { Box, Dividers, Row, Text } from '#app/design-system/primitives';
import {
  DraggableBottomSheet,
  type DraggableBottomSheetProps,
} from '#app/design-system/sheet/DraggableBottomSheet';
import styled, { activeTheme, shadowed, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { systemBars } from '#app/phone/window/systemBars';
import { CartDirectionDetails } from './CartDirectionDetails';
import { type CartContents, cartHandlerModel } from './cartHandlerModel';
import { CartHeading } from './CartHeading';
import { CartTotalLine } from './CartTotalLine';

type Props = CartContents &
  Pick<DraggableBottomSheetProps, 'scrollViewRef' | 'touchableRef'> & { isLoading?: boolean };

/** The cart at the foot of a booking step: the sheet of its `SheetPage`. */
export function CartHandler({ isLoading, scrollViewRef, touchableRef, ...contents }: Props) {
  const { t } = useIntl();
  const { colors, spaces } = useTheme();
  const keyboard = useKeyboard();
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const [isOpened, setOpened] = useState(false);

  const background = isOpened ? colors.common.white : colors.grey.altBackground;
  useEffect(() => systemBars.setNavigationBar(background), [background, isLoading]);

  if ((!contents.outbound && !contents.inbound) || isLoading || keyboard.opened) return null;

  const { vouchers } = contents;
  const { total, details, amountsToPay } = cartHandlerModel(contents);
  const totalLine = total && { label: t(`cartHandler.total.${total.kind}`), price: total.price };
  const paddingBottom = Math.max(isIOS ? spaces.m : 0, bottomInset);

  return (
    <Sheet
      scrollViewRef={scrollViewRef}
      touchableRef={touchableRef}
      // After the keyboard has hidden the sheet, it comes back as it was.
      openOnMount={isOpened}
      onOpenedChange={setOpened}
      heading={<CartHeading isOpened={isOpened} background={background} total={totalLine} />}
      stickyFooterContent={
        totalLine ? (
          <CartTotalLine {...totalLine} paddingHorizontal="xs" style={{ paddingBottom }} />
        ) : null
      }
    >
      {details.map((cart, index) => (
        <CartDirectionDetails
          key={cart.direction}
          isFirst={index === 0}
          cartDetails={cart}
          passengersDetails={cart}
          optionsDetails={cart}
          passengersSeatsDetails={cart}
          provisionalPassengersAndOptions={cart.provisionalPassengersAndOptions}
        />
      ))}
      {amountsToPay || vouchers ? (
        <Box paddingHorizontal="xs" paddingBottom="xs">
          <Dividers.DashedHorizontal />
          {amountsToPay?.map(({ direction, priceToBePaid }) => (
            <Amount
              key={direction}
              label={t(`cartHandler.total.${direction}`)}
              price={priceToBePaid ?? 0}
            />
          ))}
          {vouchers ? <Amount label={t('cartSummary.totalVoucher')} price={-vouchers} /> : null}
        </Box>
      ) : null}
    </Sheet>
  );
}

function Amount({ label, price }: { label: string; price: number }) {
  const { l } = useIntl();
  const { darker } = useTheme().colors.grey;

  return (
    <Row accessible marginTop="xxs">
      <AmountLabel color={darker}>{label}</AmountLabel>
      <Text color={darker}>{l('currency', price)}</Text>
    </Row>
  );
}

const Sheet = shadowed(styled(DraggableBottomSheet)`
  border-top-left-radius: 24px;
  border-top-right-radius: 24px;
  background-color: ${activeTheme.colors.common.white};
`);

const AmountLabel = styled(Text)`
  flex: 1;
`;
