import { type i18nTypes, Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { ModalActions } from '#app/components/modals/ModalActions';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Icon, type IconName, Image, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useCappedSize } from '#app/design-system/theme/textScale';
import { Button, Modal } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { useWindowSize } from '#app/phone/window/appWindow';

type Texts = i18nTypes.Texts['common']['modal']['comparePackage'];

// On the narrowest phones, the usual columns would break the longest words beside them.
const useColumnWidth = () => (useWindowSize().width < 360 ? 72 : 84);

const INCLUSION_ICONS: Partial<Record<string, IconName>> = {
  inclus: 'check16',
  included: 'check16',
  'non inclus': 'cross16',
  'non included': 'cross16',
};

export function ComparePackageModal() {
  const { t } = useIntl();
  const { primary, secondary } = useTheme().colors;
  const dispatch = useDispatch();
  const { goBack } = useModalNavigation();
  const texts = t('common.modal.comparePackage');
  const width = useColumnWidth();

  const acknowledge = () => {
    dispatch(Store.UserFlags.actions.setHasShownComparisonOfferModal());
    goBack();
  };

  return (
    <Modal noClose title={texts.title} headImageName="personnagesClientsCouple">
      <Pitch {...texts.zentaBasicDescription} color={primary.main} />
      <Pitch {...texts.zentaPlusDescription} color={secondary.main} />
      <Line>
        <Image name="logoZenTaBasique" width={width} height={43} />
        <Image name="logoZenTaPlus" width={width} height={43} />
      </Line>
      {texts.list.map((row, index) => (
        <ComparisonRow key={index} {...row} />
      ))}
      <ModalActions marginTop="s">
        <Button label={t('common.cta.ok')} onPress={acknowledge} />
      </ModalActions>
    </Modal>
  );
}

function Pitch({
  packageName,
  description,
  color,
}: Texts['zentaPlusDescription'] & { color: string }) {
  return (
    <Paragraph>
      {useIntl().t('common.modal.comparePackage.with')}
      <Text weight={500} color={color}>
        {packageName}
      </Text>
      {description}
    </Paragraph>
  );
}

function ComparisonRow({ description, basique, plus }: Texts['list'][number]) {
  const texts = useIntl().t('common.modal.comparePackage');
  const { primary, secondary } = useTheme().colors;
  const width = useColumnWidth();
  const cellSize = useCappedSize('s');
  const [basicIcon, plusIcon] = [INCLUSION_ICONS[basique], INCLUSION_ICONS[plus]];
  const spoken = withPause(
    ...description,
    `${basique} ${texts.with} ${texts.zentaBasicDescription.packageName}`,
    `${plus} ${texts.with} ${texts.zentaPlusDescription.packageName}`,
  );

  return (
    <Line accessible accessibilityRole="text" accessibilityLabel={spoken}>
      <Subject size="s">{description.join('\n')}</Subject>
      <Cell style={{ width, backgroundColor: primary.light }}>
        {basicIcon ? (
          <Icon name={basicIcon} color={primary.main} />
        ) : (
          <Text centered weight={500} style={cellSize}>
            {basique}
          </Text>
        )}
      </Cell>
      <Cell style={{ width, backgroundColor: secondary.light }}>
        {plusIcon ? <Icon name={plusIcon} color={secondary.main} /> : null}
      </Cell>
    </Line>
  );
}

const Paragraph = styled(Text)`
  margin-bottom: ${activeTheme.spaces.xs}px;
`;

const Line = styled.View`
  flex-direction: row;
  justify-content: flex-end;
  gap: 2px;
  margin-bottom: 2px;
`;

const Subject = styled(Text)`
  flex: 1;
  align-self: center;
  padding-vertical: ${activeTheme.spaces.xxxs}px;
`;

const Cell = styled.View`
  min-height: 40px;
  align-items: center;
  justify-content: center;
`;
