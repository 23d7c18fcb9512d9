import type { ReactNode } from 'react';
import { Box, Icon, type IconName, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = {
  iconName: IconName;
  title: ReactNode;
  quantity?: number;
  price?: number;
  priceColor?: 'primary' | 'secondary';
  /** Shown under the title. */
  children?: ReactNode;
};

export function ProvisionalItemRow(props: Props) {
  const { iconName, title, quantity, price, priceColor = 'primary', children } = props;
  const { t, l } = useIntl();
  const { colors, spaces } = useTheme();
  const times = `${quantity}x`;

  return (
    <Row centeredAlign marginTop="xxs" marginBottom="xs">
      <Icon
        name={iconName}
        size={40}
        color={colors.primary.main}
        fill={colors.secondary.main}
        onLeft={spaces.xs}
      />
      <Description>
        <Text weight={500}>{title}</Text>
        {children}
      </Description>
      {price === undefined ? null : (
        <Row accessible centeredAlign paddingLeft="xs">
          {quantity ? (
            <Quantity size="xs" color={colors.grey.darker}>
              {times}
            </Quantity>
          ) : null}
          <Text
            color={colors[priceColor].main}
            weight={priceColor === 'secondary' ? 500 : 'normal'}
          >
            {price === 0 ? t('misc.free').toLowerCase() : l('currency', price)}
          </Text>
        </Row>
      )}
    </Row>
  );
}

const Description = styled(Box)`
  flex: 1;
`;

const Quantity = styled(Text)`
  margin-right: 4px;
  padding-horizontal: 4px;
  border: 1px solid ${activeTheme.colors.grey.lighter};
  border-radius: 2px;
`;
