import { Utils } from '@zenta/core';
import { memo, useMemo } from 'react';
import { Text, View } from 'react-native';
import { AccessibleOnlyView } from '#app/design-system/accessibility/AccessibleOnlyView';
import styled, { useTheme } from '#app/design-system/styling';
import { isBrowser } from '#app/phone/platform';
import { useWindowSize } from '#app/phone/window/appWindow';
import { HtmlBlocks, HtmlSettings, linkOf } from './HtmlBlocks';
import { linksOf, plainTextOf } from './htmlLayout';
import { createStyler, type HtmlStyles } from './htmlStyles';
import { type HtmlNode, parseHtml } from './parseHtml';

type Props = HtmlStyles & {
  source: { html?: string | null };
  /** The maximum width of a picture. By default, the window's width. */
  contentWidth?: number;
  /** List items are shown without bullets. */
  hideBullets?: boolean;
};

/** Renders external HTML with our own views. None of it reaches the DOM as markup. */
export const HTML = memo(function HTML({
  source: { html },
  contentWidth,
  hideBullets,
  ...styles
}: Props) {
  const { width } = useWindowSize();
  const { base, stylesOf } = createStyler(useTheme(), styles);
  const nodes = useMemo(() => parseHtml(html ?? ''), [html]);

  return (
    <HtmlSettings value={{ stylesOf, hideBullets, contentWidth: contentWidth ?? width }}>
      <View style={base.box}>
        <HtmlBlocks nodes={nodes} inherited={base.text} />
        {isBrowser ? null : <SpokenLinks nodes={nodes} />}
      </View>
    </HtmlSettings>
  );
}, Utils.isSameData);

/** A phone's screen reader reads a paragraph as one piece, and cannot reach the links in it. */
function SpokenLinks({ nodes }: { nodes: HtmlNode[] }) {
  return (
    <AccessibleOnlyView>
      {linksOf(nodes).map((link, index) => (
        <Sliver key={index}>
          <Text {...linkOf(link)}>{plainTextOf(link)}</Text>
        </Sliver>
      ))}
    </AccessibleOnlyView>
  );
}

const Sliver = styled.View`
  position: absolute;
  width: 100px;
  height: 1px;
`;
