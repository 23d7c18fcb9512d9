import { Icon, type IconName, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type RequiredOption = { name: string; productCode: string; quantity: number };

type Props = {
  title?: string;
  requiredOptions?: readonly RequiredOption[];
  productFamilyId?: string;
  /** Replaces the number of each piece of luggage. */
  overrideQuantity?: number;
};

const PRODUCTS = new Map<string, { icon: IconName; isCounted?: boolean }>([
  ['BAGC', { icon: 'bag16', isCounted: true }],
  ['BAGM', { icon: 'handLuggage16', isCounted: true }],
  ['ADD_BAGPLUS_GLOB', { icon: 'bagXl16', isCounted: true }],
  ['ADD_SEATPLUS_GLOB', { icon: 'seat16' }],
  ['ADD_DAVROPLUS_GLOB', { icon: 'movie16' }],
  ['ADD_WIPLUS_GLOB', { icon: 'wifi16' }],
]);

export function RequiredOptionsList(props: Props) {
  const { title, requiredOptions = [], productFamilyId, overrideQuantity } = props;
  const { t } = useIntl();
  const color = useTheme().colors[productFamilyId === 'PLUS' ? 'secondary' : 'primary'].main;
  const count = requiredOptions.length;

  return (
    <List>
      {title ? <Text size="s">{title}</Text> : null}
      {requiredOptions.map(({ name, productCode, quantity }, index) => {
        const { icon, isCounted } = PRODUCTS.get(productCode) ?? {};
        const label = (isCounted ? `${overrideQuantity || quantity} ${name}` : name).trim();
        const spoken = t('common.accessibility.itemList', { rank: index + 1, count, label });

        return (
          <Row key={index} centeredAlign accessible accessibilityLabel={spoken}>
            {icon ? <Icon name={icon} color={color} onLeft /> : null}
            <OptionName size="s">{label}</OptionName>
          </Row>
        );
      })}
    </List>
  );
}

const List = styled.View`
  row-gap: ${activeTheme.spaces.xxs}px;
`;

const OptionName = styled(Text)`
  flex: 1;
`;
