import { Constants, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { InfoModal } from '#app/components/modals/InfoModal';
import { ModalSection } from '#app/components/modals/ModalSection';
import { openOutsideIfAble } from '#app/design-system/links/openOutside';
import { Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

const PARAGRAPH_BREAK = ' \n\n';

export function ProhibitedBikeModal({ route: { params } }: ModalProps<'ProhibitedBikeModal'>) {
  const texts = useIntl().t('common.modal.prohibitedBike');
  const {
    description1: onHook,
    description2: inBag,
    description3: refused,
    description4: more,
  } = texts;
  const isClassicSpeed = useSelector(
    params.isAfterSales
      ? Store.AfterSale.selectors.isZentaSlowSelector(params.direction)
      : Store.Sale.selectors.hasZentaSlowSelector(params.direction),
  );

  return (
    <InfoModal noClose title={texts.title} headIconNames={['bike48']}>
      {isClassicSpeed ? (
        <ModalSection title={onHook.titleForLC}>
          <Text>{onHook.content.join(PARAGRAPH_BREAK)}</Text>
        </ModalSection>
      ) : null}
      <ModalSection title={isClassicSpeed ? inBag.titleForLC : inBag.title}>
        <Text>{inBag.content.join(PARAGRAPH_BREAK)}</Text>
      </ModalSection>
      <ModalSection title={refused.title}>
        <Text>{refused.content}</Text>
      </ModalSection>
      <Touchable
        role="link"
        onPress={() => openOutsideIfAble(Constants.URLS.LINK_FORBIDDEN_LUGGAGE)}
      >
        <Text>
          {more.content}
          <Underlined weight="bold">{more.link}</Underlined>
        </Text>
      </Touchable>
    </InfoModal>
  );
}

const Underlined = styled(Text)`
  color: ${activeTheme.colors.primary.main};
  text-decoration-line: underline;
`;
