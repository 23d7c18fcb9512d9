import { useState } from 'react';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Icon, Row, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, shadowOf, useTheme, zIndex } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { isBrowser } from '#app/phone/platform';
import { InputText, type InputTextProps } from './InputText';

type PasswordRule = { label: string; isValid: boolean };

/** `rules` are listed under the field while it has the focus. */
export function InputPassword({ rules, ...props }: InputTextProps & { rules?: PasswordRule[] }) {
  const { t } = useIntl();
  const [isVisible, setIsVisible] = useState(false);
  const [isFocused, setIsFocused] = useState(false);

  const spokenRules = rules?.map(({ label, isValid }) =>
    withPause(label, t(isValid ? 'common.accessibility.valid' : 'common.accessibility.invalid')),
  );

  return (
    <Container>
      <InputText
        autoCapitalize="none"
        onFocus={() => setIsFocused(true)}
        onBlur={() => afterClick(() => setIsFocused(false))}
        {...props}
        autoCorrect={false}
        keyboardType="default"
        secureTextEntry={!isVisible}
        forceAttentionIconToRight
        rightComponent={<Eye isOpen={isVisible} onPress={() => setIsVisible(!isVisible)} />}
        accessibilityHint={withPause(t('common.accessibility.rulesList'), spokenRules?.join(''))}
      />
      {rules && isFocused ? <Rules rules={rules} spoken={spokenRules} /> : null}
    </Container>
  );
}

/** A browser blurs as the mouse goes down. If the page moved then, the click would miss its button. */
function afterClick(move: () => void) {
  if (!isBrowser || !document.querySelector(':active')) return move();
  document.addEventListener('mouseup', () => setTimeout(move), { once: true, capture: true });
}

function Eye({ isOpen, onPress }: { isOpen: boolean; onPress(): void }) {
  const { t } = useIntl();
  const { primary } = useTheme().colors;
  const action = t(isOpen ? 'common.accessibility.hide' : 'common.accessibility.show');

  return (
    <EyeButton
      role="button"
      aria-label={`${action} ${t('user.login.password.label')}`}
      accessibilityState={{ selected: isOpen }}
      onPress={onPress}
    >
      {isOpen ? <Icon name="visible16" color={primary.main} /> : <Icon name="hidden16" />}
    </EyeButton>
  );
}

function Rules({ rules, spoken }: { rules: PasswordRule[]; spoken?: string[] }) {
  const { t } = useIntl();
  const theme = useTheme();
  const { success, error } = theme.colors.state;

  return (
    <Panel style={shadowOf(theme)}>
      {rules.map(({ label, isValid }, index) => (
        <Row key={label} centeredAlign marginTop="xxs">
          <Icon
            onLeft={4}
            size={10}
            name={isValid ? 'check16' : 'cross16'}
            color={isValid ? success.main : error.main}
          />
          <RuleText
            size="s"
            accessibilityLabel={t('common.accessibility.itemList', {
              rank: index + 1,
              count: rules.length,
              label: spoken?.[index],
            })}
          >
            {label}
          </RuleText>
        </Row>
      ))}
    </Panel>
  );
}

const Container = styled.View`
  width: 100%;
  z-index: ${zIndex.stratospheric};
`;

// A browser has no `hitSlop`, so the button itself extends 15 px beyond its icon.
const EyeButton = styled(Touchable)`
  margin: 0 -15px 0 ${({ theme }) => theme.spaces.xs - 15}px;
  padding: 15px;
`;

const Panel = styled.View`
  margin-top: -2px;
  padding: ${activeTheme.spaces.xs}px;
  padding-top: ${activeTheme.spaces.xxs}px;
  border: 1px solid ${activeTheme.colors.grey.lighter};
  border-top-width: 0;
  border-bottom-left-radius: 8px;
  border-bottom-right-radius: 8px;
  background-color: ${activeTheme.colors.common.white};
`;

const RuleText = styled(Text)`
  flex-shrink: 1;
`;
