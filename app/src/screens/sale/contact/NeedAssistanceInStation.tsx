import { InfoModal } from '#app/components/modals/InfoModal';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

export function NeedAssistanceInStation() {
  const texts = useIntl().t('common.modal.needAssistanceInStation');
  const { primary } = useTheme().colors;

  return (
    <InfoModal noClose title={texts.title} headIconNames={['assistance48']}>
      <Text>
        {texts.descriptionHead1}
        <Text weight={600}>{texts.descriptionHead2.replace(/\s/g, '\u00a0')}</Text>
        {texts.descriptionHead3}
      </Text>
      {texts.bullets.map(bullet => (
        <Row key={bullet} centeredAlign marginTop="xxs">
          <Icon onLeft name="bulletList16" color={primary.main} />
          <Bullet>{bullet}</Bullet>
        </Row>
      ))}
    </InfoModal>
  );
}

const Bullet = styled(Text)`
  flex: 1;
`;
