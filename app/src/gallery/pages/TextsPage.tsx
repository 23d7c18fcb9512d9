import { textsSideBySide } from '@zenta/core';
import { useDeferredValue, useMemo, useState } from 'react';
import { FlatList } from 'react-native';
import { InputText } from '#app/design-system/inputs/InputText';
import { Box, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';

type Entry = ReturnType<typeof textsSideBySide>[number];

const plain = (text: string) => text.toLowerCase().replace(/\s/g, ' ');

/**
 * Many texts are sentence fragments, so leading and trailing spaces and line breaks must be
 * visible.
 */
const revealed = (text: string) => text.replace(/^ | $/g, '·').replaceAll('\n', '↵\n') || '(empty)';

export function TextsPage() {
  const [all] = useState(textsSideBySide);
  const [filter, setFilter] = useState('');
  const wanted = plain(useDeferredValue(filter));
  const shown = useMemo(
    () =>
      all.filter(({ key, fr, en }) =>
        [key, ...fr, ...en].some(text => plain(text).includes(wanted)),
      ),
    [all, wanted],
  );
  const count = `${shown.length} of ${all.length} texts`;

  return (
    <>
      <Box paddingHorizontal="xs" paddingVertical="xxs">
        <InputText
          label="Key or wording"
          value={filter}
          onChangeText={setFilter}
          autoCapitalize="none"
        />
        <Text role="status" size="s">
          {count}
        </Text>
      </Box>
      <FlatList
        testID="page"
        role="list"
        tabIndex={0}
        data={shown}
        renderItem={({ item }) => <Pair entry={item} />}
      />
    </>
  );
}

function Pair({ entry }: { entry: Entry }) {
  const { grey } = useTheme().colors;

  return (
    <Card role="listitem" paddingHorizontal="xs" paddingVertical="xxs">
      <Text selectable size="s" weight="medium" color={grey.darker}>
        {entry.key}
      </Text>
      <Columns>
        {(['fr', 'en'] as const).map(language => (
          <Column key={language}>
            {entry[language].map((line, index) => (
              <Text key={index} selectable>
                {revealed(line)}
              </Text>
            ))}
          </Column>
        ))}
      </Columns>
    </Card>
  );
}

const Card = styled(Box)`
  margin-bottom: 1px;
  background-color: ${activeTheme.colors.common.white};
`;

const Columns = styled(Row)`
  align-items: flex-start;
  gap: ${activeTheme.spaces.xs}px;
`;

const Column = styled(Box)`
  flex: 1;
  row-gap: ${activeTheme.spaces.xxxs}px;
`;
