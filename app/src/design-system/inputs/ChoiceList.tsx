import { Utils } from '@zenta/core';
import { type ReactNode, useState } from 'react';
import { FlatList, View } from 'react-native';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Box, Icon, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { InputTextField } from './InputText/InputTextField';

export type Choices<Item, Key> = {
  data: readonly Item[];
  keyExtractor(item: Item): Key;
  labelExtractor(item: Item): string;
  /** Draws an entry in place of its label. */
  renderItem?(item: Item): ReactNode;
};

type Props<Item, Key> = Choices<Item, Key> & {
  selectedKey?: Key;
  searchPlaceholder: string;
  onChange(item: Item): void;
};

/** Up to this many choices are read at a glance, and need no search field. */
const SHORT_LIST = 5;

const comparable = (text: string) => Utils.text.withoutAccents(text).toLowerCase().trim();

/** A searchable list, for use in a `Sheet`. */
export function ChoiceList<Item, Key>(props: Props<Item, Key>) {
  const { data, keyExtractor, labelExtractor, renderItem, selectedKey, onChange } = props;
  const { t } = useIntl();
  const [query, setQuery] = useState('');
  // The search field must not slide down while the list gets shorter.
  const [fullHeight, setFullHeight] = useState<number>();
  const wanted = comparable(query);
  const matches = data.filter(item => comparable(labelExtractor(item)).includes(wanted));

  return (
    <>
      {data.length > SHORT_LIST ? (
        <Box padding="xs" paddingBottom="xxs">
          <InputTextField
            leftIcon="search16"
            placeholder={props.searchPlaceholder}
            autoCorrect={false}
            autoComplete="off"
            value={query}
            onChangeText={setQuery}
            onSubmit={() => wanted && matches[0] !== undefined && onChange(matches[0])}
            returnKeyType="done"
          />
        </Box>
      ) : (
        <Box paddingTop="xs" />
      )}
      <FlatList
        data={matches}
        style={query ? { height: fullHeight } : undefined}
        onLayout={({ nativeEvent }) => query || setFullHeight(nativeEvent.layout.height)}
        initialNumToRender={16}
        keyboardShouldPersistTaps="handled"
        keyExtractor={item => String(keyExtractor(item))}
        ListEmptyComponent={<Nothing centered>{t('contactForm.noResult')}</Nothing>}
        renderItem={({ item }) => (
          <Choice
            label={labelExtractor(item)}
            isSelected={keyExtractor(item) === selectedKey}
            onPress={() => onChange(item)}
          >
            {renderItem?.(item)}
          </Choice>
        )}
      />
    </>
  );
}

type ChoiceProps = { label: string; isSelected: boolean; onPress(): void; children: ReactNode };

function Choice({ label, isSelected, onPress, children }: ChoiceProps) {
  const { t } = useIntl();
  const { primary } = useTheme().colors;

  return (
    <Line
      role="button"
      aria-label={isSelected ? withPause(label, t('common.accessibility.selected')) : undefined}
      style={isSelected ? { backgroundColor: primary.light } : undefined}
      onPress={onPress}
    >
      <View style={GROWING}>
        {children ?? <Text weight={isSelected ? 500 : 400}>{label}</Text>}
      </View>
      {isSelected ? <Icon onRight name="check16" color={primary.main} /> : null}
    </Line>
  );
}

const GROWING = { flex: 1 };

const Line = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  min-height: 48px;
  margin: 2px ${activeTheme.spaces.xs}px;
  padding: ${activeTheme.spaces.xxs}px ${activeTheme.spaces.xs}px;
  border-radius: 6px;
`;

const Nothing = styled(Text)`
  padding: ${activeTheme.spaces.xs}px;
  color: ${activeTheme.colors.grey.darker};
`;
