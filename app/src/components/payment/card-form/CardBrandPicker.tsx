import { useEffect, useState } from 'react';
import type { FieldPath } from '#app/design-system/form/paths';
import { useFieldManager } from '#app/design-system/form/useFieldManager';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import {
  Box,
  Icon,
  type IconName,
  Label,
  Row,
  Text,
  Touchable,
} from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';

type Props = {
  fieldPath: FieldPath<string>;
  cardBrands: string[];
  label: string;
  defaultValue?: string;
};

const ICONS = new Map<string, IconName>([
  ['VISA', 'cardBrandVisa24'],
  ['CB', 'cardBrandCb24'],
  ['MASTERCARD', 'cardBrandMastercard24'],
]);

export function CardBrandPicker({ fieldPath, cardBrands, label, defaultValue = '' }: Props) {
  const { setValue, errorMessage } = useFieldManager(fieldPath);
  const [pressed, setPressed] = useState<string>();

  // A brand that was pressed for another card does not count.
  if (pressed && !cardBrands.includes(pressed)) setPressed(undefined);
  const current = pressed ?? cardBrands[0] ?? defaultValue;
  useEffect(() => setValue(current), [current, setValue]);

  if (cardBrands.length === 0) return null;

  return (
    <Box>
      <Label aria-hidden>{label}</Label>
      <Tiles wrapped role="radiogroup" aria-label={label}>
        {cardBrands.map(brand => (
          <Tile
            key={brand}
            role="radio"
            aria-label={brand}
            aria-checked={brand === current}
            $isCurrent={brand === current}
            onPress={() => setPressed(brand)}
          >
            <Brand code={brand} />
          </Tile>
        ))}
      </Tiles>
      <BadgeText badgeType="error" isMarginTop label={errorMessage} />
    </Box>
  );
}

function Brand({ code }: { code: string }) {
  const icon = ICONS.get(code);
  return icon ? <Icon name={icon} width={40} height={26} /> : <Text weight="medium">{code}</Text>;
}

const Tiles = styled(Row)`
  gap: ${activeTheme.spaces.xxs}px;
`;

const Tile = styled(Touchable)<{ $isCurrent: boolean }>`
  align-items: center;
  justify-content: center;
  min-height: 44px;
  padding-horizontal: 6px;
  border: 2px solid
    ${({ theme: { colors }, $isCurrent }) => ($isCurrent ? colors.grey.darker : colors.common.white)};
  border-radius: 4px;
`;
