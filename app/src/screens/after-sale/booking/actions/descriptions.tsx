// The line under the label of an action.
import type { PropsWithChildren } from 'react';
import { Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';
import { HTML } from '#app/DesignSystem';
import { useIntl } from '#app/intl';

export function Description({ color, children }: PropsWithChildren<{ color?: string }>) {
  const { grey } = useTheme().colors;

  return (
    <Text size="s" color={color ?? grey.darker}>
      {children}
    </Text>
  );
}

export function HtmlDescription({ html }: { html?: string | null }) {
  const { colors, font } = useTheme();
  const strong = {
    fontFamily: fontFamiliesByWeight.normal,
    fontWeight: '400',
    color: colors.primary.main,
  } as const;

  return (
    <HTML
      source={{ html }}
      baseStyle={{ fontSize: font.size.s, color: colors.grey.darker, textAlign: 'left' }}
      tagsStyles={{ p: { marginTop: 0, marginBottom: 0 }, strong, b: strong }}
    />
  );
}

export function NameChangePrice({ isFree }: { isFree: boolean }) {
  const { infoModification: texts, addOptionOrModifyInfo } = useIntl().t('afterSale.booking');
  const { primary, secondary } = useTheme().colors;

  return isFree ? (
    <Description>
      <Description color={primary.main}>
        {addOptionOrModifyInfo.infoModification.freeModification.price}
      </Description>
      {texts.freeModification.description}
    </Description>
  ) : (
    <Description>
      <Description color={secondary.main}>{texts.price}</Description>
      {texts.description}
    </Description>
  );
}

export function AddedPassengerPrices() {
  const { t } = useIntl();
  const { secondary } = useTheme().colors;
  const [childPrice, perChild, petPrice, perPet] = t('afterSale.booking.addPassengers.description');

  return (
    <Description>
      <Description color={secondary.main}>{childPrice}</Description>
      {perChild}
      <Description color={secondary.main}>{petPrice}</Description>
      {perPet}
    </Description>
  );
}
