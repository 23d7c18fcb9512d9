import { withPause } from '#app/design-system/accessibility/spoken';
import { Button } from '#app/design-system/buttons/Button';
import { IconButton } from '#app/design-system/buttons/IconButton';
import { useModalNavigation } from '#app/design-system/navigation';
import { Icon, RoundedBox, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import {
  flexLines,
  type OfferedOption,
  type OptionsForm,
  quantityOf,
  useOptionLines,
} from './optionsForm';
import { Details, Price, PriceAndControl, TileAndDetails } from './rowParts';

export function FlexOptionCard({ option, form }: { option: OfferedOption; form: OptionsForm }) {
  const { t } = useIntl();
  const { common, grey, primary } = useTheme().colors;
  const { navigate } = useModalNavigation();
  const { lines, setLines } = useOptionLines(form);
  const isChosen = quantityOf(lines, option.id) === option.maxQuantity;
  const change = t(isChosen ? 'optionsSelection.flex.remove' : 'optionsSelection.flex.add');

  return (
    <Card
      role="group"
      aria-label={option.name}
      borderColor={isChosen ? primary.main : common.white}
      style={isChosen ? { backgroundColor: primary.light } : undefined}
    >
      <TileAndDetails>
        <Oval>
          <Icon name="flexibility48" size={48} color={common.white} fill={common.white} />
        </Oval>
        <Details>
          <Row>
            <Name role="heading" aria-level={3} size="l" weight={500}>
              {option.name}
            </Name>
            <IconButton
              icon="info16"
              color={primary.main}
              accessibilityLabel={withPause(t('common.accessibility.tooltip'), option.name)}
              onPress={() => navigate('FlexInformationModal')}
            />
          </Row>
          <Text size="s" color={grey.darker}>
            {option.description}
          </Text>
        </Details>
      </TileAndDetails>
      <PriceAndControl>
        <Price>
          {option.price === undefined ? null : (
            <Text weight={500} color={primary.main}>
              {t('optionsSelection.flex.price', { price: option.price })}
            </Text>
          )}
          <Text size="s" color={grey.darker}>
            {t('optionsSelection.flex.freeForChildren')}
          </Text>
        </Price>
        <Row>
          <Button
            hitSlop={6}
            outlined={isChosen}
            label={change}
            accessibilityLabel={withPause(change, option.name)}
            onPress={() => setLines(...flexLines(option, !isChosen))}
          />
        </Row>
      </PriceAndControl>
    </Card>
  );
}

const Card = styled(RoundedBox)`
  gap: ${activeTheme.spaces.xxs}px;
  padding-horizontal: 12px;
`;

const Oval = styled.View`
  width: 75px;
  height: 64px;
  align-items: center;
  justify-content: center;
  border-radius: 32px;
  background-color: ${activeTheme.colors.primary.main};
`;

const Name = styled(Text)`
  flex: 1;
`;
