import type { APITypes } from '@zenta/core';
import type { ReactNode } from 'react';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Button } from '#app/design-system/buttons/Button';
import { Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, shadowed, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

export type PackageCardProps = {
  packageInfo: APITypes.Package;
  onSelectPackage(selected: APITypes.Package): void;
};

export const CARD_RADIUS = 12;

export function PackageTitle({ packageInfo }: Pick<PackageCardProps, 'packageInfo'>) {
  const { name, tagline, isPackageFull } = packageInfo;
  const { common, grey } = useTheme().colors;
  const color = isPackageFull ? grey.darker : common.white;

  return (
    <Titles>
      <Text role="heading" aria-level={3} size="l" weight={500} color={color}>
        {name}
      </Text>
      {tagline ? (
        <Text size="s" color={color}>
          {tagline}
        </Text>
      ) : null}
    </Titles>
  );
}

type HeaderProps = Pick<PackageCardProps, 'packageInfo'> & { color: string; badge?: ReactNode };

/** The coloured top of a package that is on sale. */
export function PricedHeader({ packageInfo, color, badge }: HeaderProps) {
  const { l } = useIntl();
  const { common } = useTheme().colors;

  return (
    <Band $color={color}>
      <PackageTitle packageInfo={packageInfo} />
      {badge}
      <Text size="xl" weight={500} color={common.white}>
        {l('currency', packageInfo.price)}
      </Text>
    </Band>
  );
}

export function SelectButton(props: PackageCardProps & { secondary?: boolean }) {
  const { packageInfo, onSelectPackage, secondary } = props;
  const { t, l } = useIntl();
  const label = t('packageSelection.textSelectButton');

  return (
    <Row centeredContent>
      <Button
        big
        secondary={secondary}
        label={label}
        accessibilityLabel={withPause(label, packageInfo.name, l('currency', packageInfo.price))}
        onPress={() => onSelectPackage(packageInfo)}
      />
    </Row>
  );
}

export const RaisedCard = shadowed(styled.View`
  border-radius: ${CARD_RADIUS}px;
  background-color: ${activeTheme.colors.common.white};
`);

export const Band = styled.View<{ $color: string }>`
  flex-direction: row;
  align-items: center;
  gap: ${activeTheme.spaces.xxs}px;
  padding: 12px ${activeTheme.spaces.xs}px;
  border-top-left-radius: ${CARD_RADIUS}px;
  border-top-right-radius: ${CARD_RADIUS}px;
  background-color: ${({ $color }) => $color};
`;

export const CardBody = styled.View`
  gap: ${activeTheme.spaces.xs}px;
  padding: ${activeTheme.spaces.xs}px;
`;

const Titles = styled.View`
  flex: 1;
`;
