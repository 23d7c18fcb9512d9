import { Button } from '#app/design-system/buttons/Button';
import { SectionHeader } from '#app/design-system/headers/SectionHeader';
import { Icon, RoundedBox, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

export type LoginInviteCallbacks = { onLogin(): void; onSignUp(): void };

const BENEFITS = [
  ['customSpace', 'favoris24'],
  ['oneClick', 'ticket24'],
  ['varnConnect', 'keys24'],
] as const;

export function LoginInvite({
  loginInviteCallbacks,
}: {
  loginInviteCallbacks: LoginInviteCallbacks;
}) {
  const { t } = useIntl();
  const { primary } = useTheme().colors;

  return (
    <RoundedBox marginBottom="s">
      <SectionHeader title={t('user.features.heading')} containerStyle={CLOSER} />
      {BENEFITS.map(([benefit, icon]) => (
        <Row key={benefit} centeredAlign marginBottom="xxs">
          <Icon onLeft={12} name={icon} size={24} color={primary.main} />
          <Benefit>{t(`user.features.items.${benefit}.title`)}</Benefit>
        </Row>
      ))}
      <Buttons>
        <Button
          block
          secondary
          hitSlop={6}
          label={t('user.accountInfo.cta')}
          onPress={() => loginInviteCallbacks.onSignUp()}
        />
        <Button
          block
          secondary
          outlined
          hitSlop={6}
          label={t('user.login.cta')}
          onPress={() => loginInviteCallbacks.onLogin()}
        />
      </Buttons>
    </RoundedBox>
  );
}

const CLOSER = { marginBottom: 12 };

const Benefit = styled(Text)`
  flex: 1;
`;

const Buttons = styled.View`
  gap: 12px;
  margin-top: ${activeTheme.spaces.xxs}px;
`;
