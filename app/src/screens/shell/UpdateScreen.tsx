import { SafeAreaView } from 'react-native-safe-area-context';
import { BrandLogo } from '#app/design-system/BrandLogo';
import { Box, Image, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { Button, HTML } from '#app/DesignSystem';
import { useHtmlStyles, useUpdate } from './update';

export function UpdateScreen() {
  const { texts, message, version, openStorePage } = useUpdate();
  const htmlStyles = useHtmlStyles();
  const { colors } = useTheme();

  return (
    <Page>
      <Scroller contentContainerStyle={SPREAD}>
        <BrandLogo width={80} height={80} />
        <Middle marginVertical="s">
          <Image name="group" width={160} height={120} />
          <Box marginTop="s" marginBottom="xxs">
            <Text centered role="heading" size="l" weight={500}>
              {texts.title}
            </Text>
          </Box>
          {message ? <HTML source={{ html: message }} {...htmlStyles} /> : null}
          <Box marginTop="l">
            <Button label={texts.cta} onPress={openStorePage} />
          </Box>
        </Middle>
        <Text size="s" weight={500} color={colors.grey.darker}>
          {version}
        </Text>
      </Scroller>
    </Page>
  );
}

const SPREAD = { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between' } as const;

const Page = styled(SafeAreaView)`
  flex: 1;
  background-color: ${activeTheme.colors.common.white};
`;

const Scroller = styled.ScrollView`
  padding: ${activeTheme.spaces.l}px ${activeTheme.spaces.xs}px;
`;

const Middle = styled(Box)`
  align-self: stretch;
  align-items: center;
`;
