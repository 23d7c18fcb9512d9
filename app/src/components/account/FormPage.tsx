import type { ReactNode } from 'react';
import type { FormApi } from '#app/design-system/form/createForm';
import { Form } from '#app/design-system/form/Form';
import { Box, Icon, type IconName, Text } from '#app/design-system/primitives';
import { ScrollView } from '#app/design-system/scrolling/ScrollView';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';

type Props<Values> = { form: FormApi<Values>; icon: IconName; title: string; children: ReactNode };

/** A white page with an icon, a heading, and the parts of a form one under the other. */
export function FormPage<Values>({ form, icon, title, children }: Props<Values>) {
  const { common, primary, secondary } = useTheme().colors;

  return (
    <ScrollView style={{ backgroundColor: common.white }}>
      <Column padding="s">
        <Head>
          <Icon name={icon} size={48} color={primary.main} fill={secondary.main} />
          <Text role="heading" centered size="l" weight={500}>
            {title}
          </Text>
        </Head>
        <Form form={form}>{children}</Form>
      </Column>
    </ScrollView>
  );
}

/** Keeps its content at the bottom of a page that is not full. */
export const FormFoot = styled.View`
  margin-top: auto;
  gap: ${activeTheme.spaces.xs}px;
`;

const Column = styled(Box)`
  flex-grow: 1;
  gap: ${activeTheme.spaces.s}px;
`;

const Head = styled.View`
  align-items: center;
  gap: ${activeTheme.spaces.xxs}px;
`;
