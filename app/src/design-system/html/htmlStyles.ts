import type { TextStyle } from 'react-native';
import type { AppTheme } from '#app/design-system/styling';
import { fontFamiliesByWeight } from '#app/design-system/theme/typeface';
import type { HtmlElement, Tag } from './parseHtml';

export type HtmlStyles = {
  baseStyle?: TextStyle;
  tagsStyles?: Partial<Record<Tag, TextStyle>>;
  classesStyles?: Record<string, TextStyle>;
};

/** What the texts inside an element inherit, and what belongs to its own box. */
export type Styles = { text: TextStyle; box: TextStyle };

function standardStyles({ colors, font, spaces }: AppTheme): Partial<Record<Tag, TextStyle>> {
  const bold = { fontWeight: 'bold' } as const;
  const italic = { fontStyle: 'italic' } as const;
  const underlined = { textDecorationLine: 'underline' } as const;
  const paragraph = { marginVertical: spaces.xxxs };
  const list = { ...paragraph, paddingLeft: spaces.xxs, rowGap: spaces.xxxs };
  const heading = (fontSize: number) => ({ ...bold, fontSize, marginVertical: spaces.xxs });

  return {
    p: paragraph,
    ul: list,
    ol: list,
    blockquote: { ...paragraph, paddingLeft: spaces.xs },
    hr: { height: 1, marginVertical: spaces.xxs, backgroundColor: colors.grey.lighter },
    img: paragraph,
    h1: heading(font.size.xl),
    h2: heading(font.size.l),
    h3: heading(font.size.m),
    h4: heading(font.size.s),
    h5: heading(font.size.s),
    h6: heading(font.size.s),
    a: { ...underlined, color: colors.primary.main },
    b: bold,
    strong: bold,
    i: italic,
    em: italic,
    u: underlined,
    s: { textDecorationLine: 'line-through' },
    small: { fontSize: font.size.xs },
  };
}

/** Returns the styles of the whole text, and the function that finds those of an element. */
export function createStyler(
  theme: AppTheme,
  { baseStyle, tagsStyles, classesStyles = {} }: HtmlStyles,
) {
  const standard = standardStyles(theme);
  const ofClass = (name: string) =>
    Object.hasOwn(classesStyles, name) ? classesStyles[name] : undefined;

  const base = cascade([
    { color: theme.colors.grey.darker, fontSize: theme.font.size.s, fontWeight: 'normal' },
    baseStyle,
  ]);
  const stylesOf = ({ tag, address, classes, css }: HtmlElement) => {
    // A link without a target must not look like a link.
    const ofTag = tag === 'a' && !address ? [] : [standard[tag], tagsStyles?.[tag]];
    return cascade([...ofTag, ...classes.map(ofClass), allowedStyleOf(css)]);
  };

  return { base, stylesOf };
}

const INHERITED = /^(color|font|text|lineHeight|letterSpacing)/;

function cascade(layers: (TextStyle | undefined)[]): Styles {
  const rules = Object.entries(Object.assign({}, ...layers.map(normalised)));
  return {
    text: Object.fromEntries(rules.filter(([name]) => INHERITED.test(name))),
    box: Object.fromEntries(rules.filter(([name]) => !INHERITED.test(name))),
  };
}

const FAMILIES: Partial<Record<string, string>> = fontFamiliesByWeight;

/** A weight is a family in our typeface, and `margin` must beat the margins of the layers below. */
function normalised({ fontWeight, margin, ...style }: TextStyle = {}): TextStyle {
  const fontFamily = fontWeight && FAMILIES[fontWeight];
  return {
    ...(fontFamily && { fontFamily }),
    ...(margin !== undefined && { marginVertical: margin, marginHorizontal: margin }),
    ...style,
  };
}

const ALLOWED_RULES = [
  ['color', /(?:^|;)\s*color\s*:\s*(#[\da-f]{3,8}|rgba?\([\d\s.,]+\)|[a-z]+)\s*(?:;|$)/i],
  ['textAlign', /(?:^|;)\s*text-align\s*:\s*(left|center|right|justify)/i],
  ['fontWeight', /(?:^|;)\s*font-weight\s*:\s*(normal|bold|[1-9]00)/i],
] as const;

/** Keeps only the inline styles that cannot break the page. */
const allowedStyleOf = (css = ''): TextStyle =>
  Object.fromEntries(
    ALLOWED_RULES.flatMap(([name, pattern]) => {
      const value = pattern.exec(css)?.[1];
      return value ? [[name, value.toLowerCase()]] : [];
    }),
  );
