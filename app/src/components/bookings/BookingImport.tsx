import { useState } from 'react';
import { View } from 'react-native';
import { EmailInput } from '#app/components/account/EmailInput';
import { Button } from '#app/design-system/buttons/Button';
import { BaseExpandableBox } from '#app/design-system/folding/BaseExpandableBox';
import type { FormConfig } from '#app/design-system/form/createForm';
import { Form, useForm } from '#app/design-system/form/Form';
import { useEffectOnChange } from '#app/design-system/hooks/useEffectOnChange';
import { useLatest } from '#app/design-system/hooks/useLatest';
import { InputText } from '#app/design-system/inputs/InputText';
import { Link } from '#app/design-system/links/Link';
import { useAfterSalesNavigation } from '#app/design-system/navigation';
import { Box, Text } from '#app/design-system/primitives';
import styled, { activeTheme, zIndex } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { ImportBadges, type ImportFailure } from './ImportBadges';

type ImportValues = { booking: string; email: string };

export type ImportHandler = (
  values: ImportValues,
  resetForm: () => void,
  setExpanded: (isExpanded: boolean) => void,
) => void;

type Props = ImportFailure & {
  /** Gets valid values only. */
  handleSubmit: ImportHandler;
  handleValidate: FormConfig<ImportValues>['validate'];
  initialValues?: ImportValues;
  submitting?: boolean;
  /** With bookings below it, the form can be collapsed. */
  hasBookings?: boolean;
};

const EMPTY: ImportValues = { booking: '', email: '' };

/** Finds a booking by its number and e-mail. */
export function BookingImport({ initialValues = EMPTY, hasBookings, submitting, ...props }: Props) {
  const texts = useIntl().t('user.bookings.upcomingBooking');
  const afterSales = useAfterSalesNavigation();
  const [isExpanded, setExpanded] = useState(!hasBookings);
  const latest = useLatest(initialValues);
  const form = useForm({
    initialValues,
    validate: props.handleValidate,
    onSubmit: (values, { resetForm }) =>
      submitting || props.handleSubmit(values, () => resetForm(latest.current), setExpanded),
  });
  // Only this field follows the store: each import stores its address, and a failed one must keep
  // its number.
  useEffectOnChange(initialValues.email, () => form.setFieldValue('email', initialValues.email));
  const hasError = !!props.errorMessage;

  const head = (
    <Head>
      <Text role="heading" size="l" weight={500}>
        {texts.title}
      </Text>
      <ImportBadges {...props} />
      <EmailInput
        {...texts.inputEmail}
        testID="input-text-email-address"
        fieldPath={form.paths.email}
        autoComplete="email"
        error={hasError}
        onFocus={() => setExpanded(true)}
        onPressIn={() => setExpanded(true)}
      />
    </Head>
  );

  return (
    <Form form={form}>
      <Sheet padding="xs" paddingBottom={hasBookings ? 0 : 'xs'}>
        <BaseExpandableBox
          noBlock
          subject={texts.title}
          visibleContent={head}
          openedOnMount={!hasBookings}
          alwaysOpened={!hasBookings}
          isExpanded={isExpanded || !hasBookings}
          setExpand={setExpanded}
        >
          <Column paddingTop="s">
            <View>
              <InputText
                {...texts.inputBooking}
                testID="input-text-code-booking"
                fieldPath={form.paths.booking}
                format="code"
                autoCapitalize="characters"
                autoComplete="off"
                autoCorrect={false}
                maxLength={6}
                error={hasError}
                accessibilityHint={texts.infoText}
                canSubmitWithReturnKey
              />
              <Hint aria-hidden size="s">
                {texts.infoText}
              </Hint>
            </View>
            <Link onPress={() => afterSales.navigate('ForgottenBookingNumber')}>
              {texts.forgottenBookingCode}
            </Link>
            <Button submit big block label={texts.button} loading={submitting} />
          </Column>
        </BaseExpandableBox>
      </Sheet>
    </Form>
  );
}

const Sheet = styled(Box)`
  background-color: ${activeTheme.colors.common.white};
`;

const Column = styled(Box)`
  gap: ${activeTheme.spaces.xs}px;
`;

// The e-mail's error message overlaps the collapsible part.
const Head = styled(Column)`
  z-index: ${zIndex.elevated};
`;

// The margin leaves room for the field's error message.
const Hint = styled(Text)`
  margin-top: 20px;
  color: ${activeTheme.colors.grey.darker};
`;
