import type { PropsWithChildren } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Box, Icon, type IconName, Text } from '#app/design-system/primitives';
import { ScrollView } from '#app/design-system/scrolling/ScrollView';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';

type Props = { icon: IconName; iconSize?: number; title: string; lines: readonly string[] };

export function ResalePage(props: PropsWithChildren<Props>) {
  const { icon, iconSize = 50, title, lines, children } = props;
  const { primary, secondary, grey } = useTheme().colors;

  return (
    <Page edges={['left', 'right', 'bottom']}>
      <ScrollView withBottomIndicator bottomIndicatorColor={grey.background}>
        <Column paddingHorizontal="xs" paddingVertical="s">
          <Head>
            <Icon name={icon} size={iconSize} color={primary.main} fill={secondary.main} />
            <Text centered role="heading" aria-level={2} size="l" weight="medium">
              {title}
            </Text>
            {lines.map(line => (
              <Text key={line} centered>
                {line}
              </Text>
            ))}
          </Head>
          {children}
        </Column>
      </ScrollView>
    </Page>
  );
}

const Page = styled(SafeAreaView)`
  flex: 1;
  background-color: ${activeTheme.colors.grey.background};
`;

const Column = styled(Box)`
  gap: ${activeTheme.spaces.s}px;
`;

const Head = styled.View`
  align-items: center;
  gap: ${activeTheme.spaces.xxs}px;
`;
