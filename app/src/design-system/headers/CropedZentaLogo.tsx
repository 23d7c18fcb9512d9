import { BrandLogo } from '#app/design-system/BrandLogo';
import { Row } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { NotificationsBell, type NotificationsBellProps } from './NotificationsBell';

type Props = NotificationsBellProps & { withWhiteBackground?: boolean; isHomePage?: boolean };

export function CropedZentaLogo({ isAccessible, withWhiteBackground, isHomePage, ...bell }: Props) {
  const { t } = useIntl();

  return (
    <Band paddingLeft="xs" paddingRight="xxs" $isWhite={withWhiteBackground}>
      <PulledUp
        accessible={isAccessible}
        aria-hidden={!isAccessible}
        role="img"
        accessibilityLabel={t('common.accessibility.logo')}
      >
        <BrandLogo aria-hidden width={80} />
      </PulledUp>
      {isHomePage ? <NotificationsBell {...bell} isAccessible /> : null}
    </Band>
  );
}

const Band = styled(Row)<{ $isWhite?: boolean }>`
  align-items: flex-start;
  justify-content: space-between;
  overflow: hidden;
  background-color: ${({ theme: { colors }, $isWhite }) =>
    $isWhite ? colors.common.white : colors.primary.main};
`;

const PulledUp = styled.View`
  margin-top: -20px;
`;
