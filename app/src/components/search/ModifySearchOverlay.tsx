import { ScrollView, type Text as NativeText } from 'react-native';
import { AccessibleOnlyView } from '#app/design-system/accessibility/AccessibleOnlyView';
import { useFocusAccessibleRefOnScreenChange } from '#app/design-system/accessibility/focus';
import { useDialogKeyboard } from '#app/design-system/modal/useDialogKeyboard';
import { Box, Dividers, Text } from '#app/design-system/primitives';
import styled, { activeTheme, shadowed, zIndex } from '#app/design-system/styling';
import { JourneyReminder, type Place } from '#app/design-system/travel/JourneyReminder';
import { useIntl } from '#app/intl';
import { JourneySearchForm, type JourneySearchFormProps } from './JourneySearchForm';

type Props = Pick<
  JourneySearchFormProps,
  'previousParams' | 'isAfterSales' | 'isReturnFixed' | 'onSubmit' | 'shouldShowSearchAnywhere'
> & { origin?: Place; destination?: Place; onClose(): void };

/** The search form, laid over its parent. It stays after a submit: the parent closes it. */
export function ModifySearchOverlay({ origin, destination, onClose, ...form }: Props) {
  const { t } = useIntl();
  const title = t('journeyResults.updateSearchAccessibility');
  const dialogRef = useDialogKeyboard(onClose);
  const titleRef = useFocusAccessibleRefOnScreenChange<NativeText>();

  return (
    <Backdrop
      ref={dialogRef}
      role="dialog"
      aria-label={title}
      accessibilityViewIsModal
      onAccessibilityEscape={onClose}
    >
      <RaisedPanel>
        <AccessibleOnlyView>
          <Text ref={titleRef} role="heading">
            {title}
          </Text>
        </AccessibleOnlyView>
        <Box padding="xs">
          <JourneyReminder
            origin={origin}
            destination={destination}
            icon="cross24"
            iconAccessibilityLabel={t('common.cta.close')}
            onPress={onClose}
          />
        </Box>
        <Dividers.Horizontal />
        <ScrollView alwaysBounceVertical={false}>
          <Box paddingTop="xs" paddingHorizontal="xs">
            <JourneySearchForm isUpdate {...form} />
          </Box>
        </ScrollView>
      </RaisedPanel>
    </Backdrop>
  );
}

const Backdrop = styled.View`
  position: absolute;
  inset: 0;
  outline-width: 0;
  outline-style: solid;
  z-index: ${zIndex.stratospheric};
  background-color: rgba(0, 0, 0, 0.3);
`;

const Panel = styled.View`
  flex-shrink: 1;
  border-bottom-left-radius: 12px;
  border-bottom-right-radius: 12px;
  background-color: ${activeTheme.colors.common.white};
`;

const RaisedPanel = shadowed(Panel, 'strong');
