import type { APITypes } from '@zenta/core';
import { Fragment } from 'react';
import { withPause } from '#app/design-system/accessibility/spoken';
import { IconButton } from '#app/design-system/buttons/IconButton';
import { Box, Dividers, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = {
  vouchers: APITypes.BookingRecord['vouchers'];
  hasMilitaryOrPolicePassenger?: boolean;
  onDelete(code: string): void;
};

export function AppliedVouchers({ vouchers, hasMilitaryOrPolicePassenger, onDelete }: Props) {
  const { t, l } = useIntl();
  const { primary } = useTheme().colors;

  return vouchers.map(({ code, amount, type }, index) => (
    <Fragment key={code}>
      {index > 0 ? <Dividers.Horizontal marginTop="xs" /> : null}
      <Row centeredAlign marginTop="s">
        <IconButton
          icon="trash16"
          accessibilityLabel={withPause(t('common.accessibility.deleteVoucher'), code)}
          onPress={() => onDelete(code)}
        />
        <Code weight="medium">{code}</Code>
        <Text weight="medium" color={primary.main}>{`-${l('currency', amount)}`}</Text>
      </Row>
      {hasMilitaryOrPolicePassenger ? <Note text={t('events.voucher.military')} /> : null}
      {type === 'DISCOUNT' ? <Note text={t('events.voucher.multiple')} /> : null}
    </Fragment>
  ));
}

function Note({ text }: { text: string }) {
  return (
    <Box marginTop="xxs">
      <Text size="xs" color={useTheme().colors.grey.darker}>
        {text}
      </Text>
    </Box>
  );
}

const Code = styled(Text)`
  flex: 1;
  margin-horizontal: ${activeTheme.spaces.xs}px;
`;
