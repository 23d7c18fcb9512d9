import type { i18nTypes } from '@zenta/core';
import {
  Icon,
  type IconName,
  Image,
  type ImageName,
  Row,
  Text,
} from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = {
  name: string;
  description: string;
  image: ImageName;
  itemsDescriptionKeys: readonly (keyof i18nTypes.Texts['compareServiceType']['itemsDescription'])[];
  /** One for each key. */
  itemDescriptionIcons: readonly IconName[];
  offer: 'classic-speed' | 'high-speed';
};

export function OfferInfo(props: Props) {
  const { name, description, image, itemsDescriptionKeys: keys, itemDescriptionIcons } = props;
  const { t } = useIntl();
  const { colors, spaces } = useTheme();
  const isClassic = props.offer === 'classic-speed';
  const color = isClassic ? colors.state.neutral.main : colors.secondary.main;

  return (
    <Block>
      <Row centeredAlign>
        <Icon name="logoFull8" size={30} color={color} onLeft />
        <Filling weight={500} color={color}>
          {name}
        </Filling>
        <TrainWindow>
          <Image name={image} width={isClassic ? 120 : 400} height={20} />
        </TrainWindow>
      </Row>
      <Text size="s">{description}</Text>
      {keys.map((key, index) => {
        const icon = itemDescriptionIcons[index];
        const rank = t('common.accessibility.itemList', {
          rank: index + 1,
          count: keys.length,
          label: '',
        });

        return (
          <Row key={key} centeredAlign accessible>
            {icon ? (
              <Icon
                name={icon}
                size={25}
                color={color}
                onLeft={spaces.xs}
                accessibilityLabel={rank}
              />
            ) : null}
            <Filling size="s" uppercase>
              {t(`compareServiceType.itemsDescription.${key}`)}
            </Filling>
          </Row>
        );
      })}
    </Block>
  );
}

const Block = styled.View`
  row-gap: ${activeTheme.spaces.xxs}px;
`;

const Filling = styled(Text)`
  flex: 1;
`;

const TrainWindow = styled.View`
  width: 130px;
  overflow: hidden;
`;
