import { useLinkTo } from '@react-navigation/native';
import { settings } from '@zenta/core';
import { openOutside } from '#app/design-system/links/openOutside';
import { deeplinkWithoutOrigin } from '#app/design-system/navigation/deeplinkWithoutOrigin';
import { RoundedBox, Row, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';

type Props = { title?: string; content: string; date: string; link?: string };

export function Notification({ title, content, date, link }: Props) {
  const { colors } = useTheme();
  const follow = useFollowLink();
  // Beside its date, a large title would be cut after its first word.
  const isStacked = useIsLargeType();

  const card = (
    <RoundedBox>
      <FirstLine marginBottom="xxxs" wrapped={isStacked}>
        <Title weight={700} numberOfLines={isStacked ? undefined : 1} $isWhole={isStacked}>
          {title}
        </Title>
        <Text size="s" color={colors.grey.darker}>
          {date}
        </Text>
      </FirstLine>
      <Text>{content}</Text>
    </RoundedBox>
  );

  if (!link) return <Area>{card}</Area>;

  return (
    <Area as={Touchable} role="link" onPress={() => follow(link)}>
      {card}
    </Area>
  );
}

function useFollowLink() {
  const linkTo = useLinkTo();

  return (link: string) => {
    const path = pathInApp(link);
    if (path === undefined) return void openOutside(link);

    try {
      linkTo(path);
    } catch {
      // No screen has this path.
    }
  };
}

function pathInApp(link: string) {
  try {
    const address = new URL(link);
    const isOurs = address.host.toLowerCase() === settings.DEEP_LINKING_DOMAIN.toLowerCase();
    return isOurs ? deeplinkWithoutOrigin(address) : undefined;
  } catch {
    return undefined;
  }
}

const Area = styled.View`
  margin: ${activeTheme.spaces.xs}px;
  border-radius: 12px;
`;

const FirstLine = styled(Row)`
  align-items: baseline;
`;

const Title = styled(Text)<{ $isWhole: boolean }>`
  ${({ $isWhole }) => ($isWhole ? 'width: 100%;' : 'flex: 1;')}
  margin-right: ${activeTheme.spaces.xxs}px;
`;
