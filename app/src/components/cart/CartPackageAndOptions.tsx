import { Box, Row, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { DetailsInfo } from '#app/design-system/travel/DetailsInfo';
import { useIntl } from '#app/intl';
import { SectionTitle } from './cartParts';
import { CountedIcon } from './CountedIcon';
import { type CartPackage, packageModel } from './packageModel';

export function CartPackageAndOptions(cart: CartPackage) {
  const { familyThemeColor: color, options = [] } = cart;
  const { t } = useIntl();
  const { grey, secondary } = useTheme().colors;
  const isLargeType = useIsLargeType();
  const model = packageModel(cart);
  if (!model) return null;

  return (
    <Box>
      <DetailsInfo
        count={model.count}
        label={{ name: model.name, color }}
        emphasis="primary"
        priceColor={color}
        price={model.price ? { amount: model.price, weight: 500 } : t('misc.included')}
      />
      {model.isFreeForChildren ? (
        <AtRight size="s" color={secondary.main}>
          {t('cartSummary.freeForChildren')}
        </AtRight>
      ) : null}
      <Row wrapped paddingTop="xs">
        {model.included.map(({ chip, label }, index) => (
          <Cell key={index} marginBottom="xxs" style={{ width: isLargeType ? '50%' : '33.3%' }}>
            <CountedIcon {...chip} label={label} theme={color} />
          </Cell>
        ))}
      </Row>
      {model.additional.length > 0 ? (
        <SectionTitle paddingVertical="xxs">
          {t('cartHandler.options', { count: options.length })}
        </SectionTitle>
      ) : null}
      {model.additional.map(({ chip, label, quantity, price }, index) => (
        <Row key={index} centeredAlign>
          <CountedIcon {...chip} countShouldNotBeAccessible />
          <Beside marginLeft="xxs" marginBottom="xxxs">
            {price === undefined ? (
              <Text size="s" color={grey.darker}>
                {label}
              </Text>
            ) : (
              <DetailsInfo
                count={quantity}
                label={label}
                emphasis="tertiary"
                priceColor="primary"
                price={price ? { amount: price } : t('misc.free')}
              />
            )}
          </Beside>
        </Row>
      ))}
    </Box>
  );
}

const Cell = styled(Box)`
  align-items: center;
`;

const AtRight = styled(Text)`
  text-align: right;
`;

const Beside = styled(Box)`
  flex: 1;
`;
