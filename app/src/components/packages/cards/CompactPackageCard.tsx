import { HTML } from '#app/design-system/html/HTML';
import { Icon, type IconName, Row, Text, Touchable } from '#app/design-system/primitives';
import styled, { shadowOf, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { PhysicalRemainingSeatsInfo } from '../PhysicalRemainingSeatsInfo';
import { CARD_RADIUS, type PackageCardProps } from './cardParts';

export function CompactPackageCard({ packageInfo, onSelectPackage }: PackageCardProps) {
  const { name, price, productFamilyId, isPackageFull: isFull } = packageInfo;
  const { l } = useIntl();
  const theme = useTheme();
  const { common, primary, state } = theme.colors;
  const surface = isFull
    ? { borderWidth: 1, borderColor: state.disabled.main }
    : { backgroundColor: common.white, ...shadowOf(theme) };

  return (
    <Card
      role="button"
      disabled={isFull}
      style={surface}
      onPress={() => onSelectPackage(packageInfo)}
    >
      <Row centeredAlign padding="xs">
        <PackageFamilyIcon productFamilyId={productFamilyId} isFull={isFull} />
        <Middle>{name ? <Wording packageInfo={packageInfo} /> : null}</Middle>
        {isFull ? null : (
          <>
            <Text size="l" weight={500}>
              {l('currency', price)}
            </Text>
            <Icon onRight name="arrowRight16" color={primary.main} />
          </>
        )}
      </Row>
      <PhysicalRemainingSeatsInfo physicalRemainingSeats={packageInfo.physicalRemainingSeats} />
    </Card>
  );
}

function Wording({ packageInfo }: Pick<PackageCardProps, 'packageInfo'>) {
  const { name, description, isPackageFull: isFull } = packageInfo;
  const { t } = useIntl();
  const { colors, font } = useTheme();
  const color = isFull ? colors.grey.darker : colors.common.black;

  return (
    <>
      <Text role="heading" aria-level={3} size="l" weight={500} color={color}>
        {name}
      </Text>
      {isFull ? (
        <Text color={color}>{t('packageSelection.full')}</Text>
      ) : (
        description
          ?.filter(Boolean)
          .map((html, index) => (
            <HTML key={index} source={{ html }} baseStyle={{ color, fontSize: font.size.m }} />
          ))
      )}
    </>
  );
}

const FAMILY_ICONS: Partial<Record<string, IconName>> = {
  BENCH: 'banquette24',
  WHEEL: 'wheelChair24',
};

function PackageFamilyIcon(props: { productFamilyId: string; isFull: boolean }) {
  const { disabled, neutral } = useTheme().colors.state;

  return (
    <Icon
      name={FAMILY_ICONS[props.productFamilyId] ?? 'standard24'}
      size={25}
      color={props.isFull ? disabled.main : neutral.main}
    />
  );
}

const Card = styled(Touchable)`
  border-radius: ${CARD_RADIUS}px;
`;

const Middle = styled.View`
  flex: 1;
  margin-horizontal: 12px;
`;
