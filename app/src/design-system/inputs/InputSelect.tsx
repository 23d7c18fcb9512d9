import { useId, useState } from 'react';
import { View } from 'react-native';
import { type AccessibleRef, useAccessibleRef } from '#app/design-system/accessibility/focus';
import { type FieldBinding, useFieldManager } from '#app/design-system/form/useFieldManager';
import { zIndex } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { ChoiceList, type Choices } from './ChoiceList';
import { InputText } from './InputText';
import { Sheet } from './Sheet';
import { WarningPanel, WarningSpacer } from './WarningPanel';

type Props<Item, Key> = Choices<Item, Key> & {
  label?: string;
  /** Names a field without a label. */
  accessibilityLabel?: string;
  placeholder?: string;
  defaultValue?: string;
  /** The text in the field. */
  selectedValue?: string;
  onChange?(item: Item): void;
  disabled?: boolean;
  /** Shown when the information button is pressed. */
  warning?: string;
  errorMessage?: string;
  accessibleRef?: AccessibleRef;
};

/** Bound to a form by `fieldPath`, whose field holds an item's key, or controlled by `selectedValue`. */
export function InputSelect<Item, Key>({
  fieldPath,
  ...props
}: Props<Item, Key> & Partial<FieldBinding<Key>>) {
  if (fieldPath) return <FormSelect {...props} fieldPath={fieldPath} />;

  const selected = props.data.find(item => props.labelExtractor(item) === props.selectedValue);
  return <Select {...props} selected={selected} />;
}

function FormSelect<Item, Key>({
  fieldPath,
  onError,
  ...props
}: Props<Item, Key> & FieldBinding<Key>) {
  const field = useFieldManager(fieldPath, onError, props.accessibleRef);
  const selected = props.data.find(item => props.keyExtractor(item) === field.value);

  const choose = (item: Item) => {
    if (item === selected) return;
    field.setValue(props.keyExtractor(item));
    props.onChange?.(item);
  };

  return (
    <Select
      {...props}
      accessibleRef={field.accessibleRef}
      errorMessage={props.errorMessage || field.errorMessage}
      selected={selected}
      selectedValue={selected === undefined ? undefined : props.labelExtractor(selected)}
      onChange={choose}
    />
  );
}

function Select<Item, Key>({ selected, ...props }: Props<Item, Key> & { selected?: Item }) {
  const { data, keyExtractor, label, accessibilityLabel, placeholder, warning, errorMessage } =
    props;
  const { t } = useIntl();
  const { accessibleRef } = useAccessibleRef(props.accessibleRef);
  const [isOpen, setIsOpen] = useState(false);
  const [isWarningOpen, setIsWarningOpen] = useState(false);
  const sheetId = useId();
  const hasList = data.length > 0;
  const isWarning = !!warning && isWarningOpen;

  const choose = (item: Item) => {
    setIsOpen(false);
    props.onChange?.(item);
  };

  return (
    <View style={[WHOLE, !!errorMessage && RAISED, isWarning && ABOVE_ERRORS]}>
      <InputText
        accessibilityRole="combobox"
        accessibleRef={accessibleRef}
        label={label}
        accessibilityLabel={accessibilityLabel}
        placeholder={placeholder}
        defaultValue={props.defaultValue}
        value={props.selectedValue}
        disabled={props.disabled}
        errorMessage={errorMessage}
        isInfoVisible={!isWarningOpen}
        onPressInfo={warning ? () => setIsWarningOpen(true) : undefined}
        {...(hasList && {
          clickable: true,
          rightIcon: 'arrowDown16',
          'aria-expanded': isOpen,
          'aria-controls': isOpen ? sheetId : undefined,
          onPress: () => setIsOpen(true),
        })}
      />
      {isWarning ? <WarningPanel text={warning} onClose={() => setIsWarningOpen(false)} /> : null}
      {isWarning ? <WarningSpacer /> : null}
      <Sheet
        id={sheetId}
        isOpen={isOpen}
        name={label ?? accessibilityLabel ?? placeholder}
        opener={accessibleRef}
        onClose={() => setIsOpen(false)}
      >
        <ChoiceList
          data={data}
          keyExtractor={keyExtractor}
          labelExtractor={props.labelExtractor}
          renderItem={props.renderItem}
          selectedKey={selected === undefined ? undefined : keyExtractor(selected)}
          searchPlaceholder={t('journeySearch.submitButton')}
          onChange={choose}
        />
      </Sheet>
    </View>
  );
}

const WHOLE = { width: '100%' } as const;
const RAISED = { zIndex: zIndex.elevated };
const ABOVE_ERRORS = { zIndex: zIndex.stratospheric };
