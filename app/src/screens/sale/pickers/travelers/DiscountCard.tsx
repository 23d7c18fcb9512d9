import { Constants } from '@zenta/core';
import { useEffect, useState } from 'react';
import type { TextInput } from 'react-native';
import { ConfirmOrCancel } from '#app/components/modals/ConfirmOrCancel';
import { useAccessibleRef, withPause } from '#app/design-system/accessibility';
import { useFoldTexts } from '#app/design-system/folding/useFoldTexts';
import { useErrorText } from '#app/design-system/form/useFieldManager';
import { Box, Icon, Image, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { InputText, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { useCardCheck } from './useCardCheck';

export function DiscountCard({ navigation, route: { params } }: ModalProps<'DiscountCardModal'>) {
  const { order } = params;
  const { t } = useIntl();
  const texts = t('journeySearch.discountCardsForm');

  const card = useCardCheck(params.existingDiscountCards, cardNumber => {
    params.onSubmit(Constants.MILITARY_CARD, cardNumber);
    navigation.goBack();
  });
  const errorMessage = useErrorText(card.error);

  const { accessibleRef, setAccessibleFocus } = useAccessibleRef<TextInput>();
  useEffect(
    () => (errorMessage ? setAccessibleFocus() : undefined),
    [errorMessage, setAccessibleFocus],
  );

  return (
    <Modal noClose headIconNames={['card48']} title={t('journeySearch.militaryDiscountCard.title')}>
      <Text centered>{texts.description}</Text>
      <WhereToFindTheNumber />
      <InputText
        accessibleRef={accessibleRef}
        label={t('journeySearch.discountCardsForm.number.label', { order })}
        placeholder={t('journeySearch.discountCardsForm.number.placeholder', { order })}
        format="number"
        inputMode="numeric"
        autoComplete="off"
        value={card.cardNumber}
        errorMessage={errorMessage}
        onChangeText={card.type}
        onBlur={card.leave}
        onSubmit={card.submit}
      />
      <ConfirmOrCancel
        marginTop="l"
        confirmLabel={texts.submit}
        cancelLabel={texts.cancel}
        isBusy={card.isBusy}
        onConfirm={card.submit}
      />
    </Modal>
  );
}

function WhereToFindTheNumber() {
  const { header, title } = useIntl().t('journeySearch.discountCardsForm');
  const { grey, primary } = useTheme().colors;
  const [isOpen, setIsOpen] = useState(false);
  const { state, cta } = useFoldTexts(isOpen);

  return (
    <Box marginTop="xxs" marginBottom="xs">
      <Toggle
        role="button"
        aria-expanded={isOpen}
        accessibilityLabel={withPause(header, state, cta)}
        onPress={() => setIsOpen(!isOpen)}
      >
        <ToggleLabel centered weight={500} color={primary.main}>
          {header}
        </ToggleLabel>
        <Icon
          onRight
          name={isOpen ? 'handlerUp24' : 'handlerDown24'}
          size={20}
          color={primary.main}
        />
      </Toggle>
      {isOpen ? (
        <Help>
          <Text centered size="s" color={grey.darker}>
            {title}
          </Text>
          <Image name="militaryCard" width={211} height={126} />
        </Help>
      ) : null}
    </Box>
  );
}

const Toggle = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  min-height: 44px;
`;

const ToggleLabel = styled(Text)`
  flex-shrink: 1;
`;

const Help = styled.View`
  align-items: center;
  gap: ${activeTheme.spaces.xxs}px;
`;
