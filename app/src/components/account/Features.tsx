import { Button } from '#app/design-system/buttons/Button';
import { useWhiteNavigationBarColor } from '#app/design-system/hooks/navigationBarColor';
import { ItemList } from '#app/design-system/lists/ItemList';
import { Box, Icon } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

const ADVANTAGES = [
  ['customSpace', 'favoris24'],
  ['easyPayment', 'creditCard24'],
  ['oneClick', 'ticket24'],
  ['varnConnect', 'keys24'],
] as const;

type Props = { onLogin(): void; onSignUp(): void };

/** The benefits of an account, and the two ways to get into one. */
export function Features({ onLogin, onSignUp }: Props) {
  const { login, features } = useIntl().t('user');
  const { colors, font } = useTheme();
  useWhiteNavigationBarColor();

  return (
    <Box padding="s">
      {ADVANTAGES.map(([name, icon]) => (
        <ItemList
          key={name}
          isBold
          border="none"
          value={features.items[name].title}
          valueStyle={{ fontSize: font.size.m * TITLE_SCALE }}
          info={features.items[name].description}
          infoStyle={{ fontSize: font.size.m }}
          rightElement={<Icon name={icon} size={24} color={colors.secondary.main} onRight={16} />}
        />
      ))}
      <Buttons marginTop="s">
        <Button big block secondary label={login.cta} onPress={onLogin} />
        <Button
          big
          block
          outlined
          testID="signupLink"
          label={features.registerLink}
          onPress={onSignUp}
        />
      </Buttons>
    </Box>
  );
}

// 16 points that grow with the theme's sizes.
const TITLE_SCALE = 16 / 14;

const Buttons = styled(Box)`
  gap: ${activeTheme.spaces.xs}px;
`;
