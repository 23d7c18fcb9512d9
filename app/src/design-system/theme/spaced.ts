import type { ComponentPropsWithRef, ComponentRef, Ref } from 'react';
import styled, { type IStyledComponent, type NativeTarget } from 'styled-components/native';
import type { AppTheme, Space } from './themes';

const RULES = {
  padding: 'padding',
  paddingTop: 'padding-top',
  paddingRight: 'padding-right',
  paddingBottom: 'padding-bottom',
  paddingLeft: 'padding-left',
  paddingHorizontal: 'padding-horizontal',
  paddingVertical: 'padding-vertical',
  margin: 'margin',
  marginTop: 'margin-top',
  marginRight: 'margin-right',
  marginBottom: 'margin-bottom',
  marginLeft: 'margin-left',
  marginHorizontal: 'margin-horizontal',
  marginVertical: 'margin-vertical',
};

type SpacingName = keyof typeof RULES;
export type SpacingProps = Partial<Record<SpacingName, Space | 0>>;

const NAMES = Object.keys(RULES) as SpacingName[];

function spacingRules(props: SpacingProps & { theme: AppTheme }) {
  let rules = '';
  for (const name of NAMES) {
    const space = props[name];
    if (space !== undefined) rules += `${RULES[name]}: ${space && props.theme.spaces[space]}px;`;
  }
  return rules;
}

type Spaced<Target extends NativeTarget> = IStyledComponent<
  'native',
  ComponentPropsWithRef<Target> & SpacingProps & { innerRef?: Ref<ComponentRef<Target>> }
>;

/** Lets a component take its paddings and margins by name: `<Box marginTop="xs" />`. */
export const spaced = <Target extends NativeTarget>(Component: Target) =>
  styled<NativeTarget>(Component)
    .withConfig({ shouldForwardProp: name => name !== 'innerRef' && !Object.hasOwn(RULES, name) })
    .attrs(({ innerRef }) => (innerRef ? { ref: innerRef } : {}))`
    ${spacingRules}
  ` as Spaced<Target>;
