import { Icon, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme, zIndex } from '#app/design-system/styling';
import { useTextScale } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';

// It begins just above the field: below the label, whose text grows and whose margin does not.
const topAt = (textScale: number) => 6 + 16 * textScale;

/** Covers a field. The tab that closes it is where the information button was. */
export function WarningPanel({ text, onClose }: { text: string; onClose(): void }) {
  const { t } = useIntl();
  const { white } = useTheme().colors.common;

  return (
    <Block style={{ top: topAt(useTextScale()) }}>
      <Tab role="button" aria-label={t('common.cta.close')} onPress={onClose}>
        <Icon name="cross16" color={white} />
      </Tab>
      <Bubble role="alert">
        <Text>{text}</Text>
      </Bubble>
    </Block>
  );
}

export const WarningSpacer = styled.View`
  height: ${activeTheme.spaces.xs}px;
`;

const Block = styled.View`
  position: absolute;
  z-index: ${zIndex.elevated};
  width: 100%;
  background-color: ${activeTheme.colors.common.white};
`;

const Tab = styled(Touchable)`
  position: absolute;
  top: -32px;
  right: 0;
  width: 40px;
  height: 32px;
  align-items: center;
  justify-content: center;
  border-top-left-radius: 12px;
  border-top-right-radius: 12px;
  background-color: ${activeTheme.colors.secondary.main};
`;

// At least as high as the field that it hides.
const Bubble = styled.View`
  min-height: 52px;
  justify-content: center;
  padding: 10px;
  border: 1px solid ${activeTheme.colors.secondary.main};
  border-radius: 12px;
  border-top-right-radius: 0;
`;
