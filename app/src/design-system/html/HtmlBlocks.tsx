import { createContext, use } from 'react';
import { type Role, Text, type TextStyle, View } from 'react-native';
import { pressedByKey } from '#app/design-system/accessibility/keyboard';
import { openOutside } from '#app/design-system/links/openOutside';
import { Touchable } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { type Run, stackOf } from './htmlLayout';
import { HtmlPicture } from './HtmlPicture';
import type { Styles } from './htmlStyles';
import type { HtmlElement, HtmlNode, Tag } from './parseHtml';

type Settings = {
  stylesOf(element: HtmlElement): Styles;
  contentWidth: number;
  hideBullets?: boolean;
};

export const HtmlSettings = createContext<Settings>({
  stylesOf: () => ({ text: {}, box: {} }),
  contentWidth: 0,
});

type StackProps = { nodes: HtmlNode[]; inherited: TextStyle; parent?: Tag };

export function HtmlBlocks({ nodes, inherited, parent }: StackProps) {
  const stack = stackOf(nodes);
  const items = stack.filter(entry => !Array.isArray(entry) && entry.tag === 'li');
  const level = Number(parent?.match(/^h(\d)$/)?.[1]);

  return stack.map((entry, index) =>
    Array.isArray(entry) ? (
      <Text
        key={index}
        style={inherited}
        {...(level > 0 && { role: 'heading', 'aria-level': level })}
      >
        <Inlines run={entry} />
      </Text>
    ) : (
      <Block
        key={index}
        element={entry}
        inherited={inherited}
        marker={parent === 'ol' ? `${items.indexOf(entry) + 1}.` : '•'}
      />
    ),
  );
}

const ROLES: Partial<Record<Tag, Role>> = { ul: 'list', ol: 'list', hr: 'separator' };

function Block(props: { element: HtmlElement; inherited: TextStyle; marker: string }) {
  const { element, marker } = props;
  const { stylesOf, contentWidth, hideBullets } = use(HtmlSettings);
  const { text, box } = stylesOf(element);
  const inherited = { ...props.inherited, ...text };
  const content = (
    <HtmlBlocks nodes={element.children} inherited={inherited} parent={element.tag} />
  );
  const link = linkOf(element);

  if (element.tag === 'img')
    return <HtmlPicture {...element} maxWidth={contentWidth} style={box} />;

  if (element.tag === 'li')
    return (
      <Item role="listitem" style={box}>
        {hideBullets ? null : (
          <Text aria-hidden style={inherited}>
            {marker}
          </Text>
        )}
        <ItemContent>{content}</ItemContent>
      </Item>
    );

  if (link)
    return (
      <Touchable {...link} style={box}>
        {content}
      </Touchable>
    );

  return (
    <View role={ROLES[element.tag]} style={box}>
      {content}
    </View>
  );
}

function Inlines({ run }: { run: Run }) {
  const { stylesOf } = use(HtmlSettings);

  return run.map((node, index) => {
    if (typeof node === 'string') return node;
    if (node.tag === 'br') return '\n';

    const link = linkOf(node);
    return (
      <Text
        key={index}
        style={stylesOf(node).text}
        {...link}
        {...pressedByKey('link', link?.onPress)}
      >
        <Inlines run={node.children} />
      </Text>
    );
  });
}

export const linkOf = ({ tag, address }: HtmlElement) =>
  tag === 'a' && address
    ? ({ role: 'link', onPress: () => openOutside(address) } as const)
    : undefined;

const Item = styled.View`
  flex-direction: row;
  align-items: baseline;
  column-gap: ${activeTheme.spaces.xxs}px;
`;

const ItemContent = styled.View`
  flex: 1;
`;
