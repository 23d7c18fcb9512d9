import { HTML } from '#app/design-system/html/HTML';
import { Box } from '#app/design-system/primitives';
import { ScrollView } from '#app/design-system/scrolling/ScrollView';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';

export function Banner({ html }: { html: string }) {
  const { common, secondary } = useTheme().colors;

  return (
    <Band paddingTop="xxs" paddingHorizontal="xs">
      <ScrollView withBottomIndicator bottomIndicatorColor={secondary.main}>
        <Box paddingBottom="xxs">
          <HTML
            source={{ html }}
            baseStyle={{ color: common.white }}
            tagsStyles={{
              a: { color: common.white, textDecorationColor: common.white, fontWeight: '500' },
              p: { textAlign: 'center' },
            }}
            classesStyles={{ bold: { fontWeight: '700', fontFamily: fontFamiliesByWeight.medium } }}
          />
        </Box>
      </ScrollView>
    </Band>
  );
}

const Band = styled(Box)`
  max-height: 20%;
  background-color: ${activeTheme.colors.secondary.main};
`;
