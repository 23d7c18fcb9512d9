import type { PropsWithChildren } from 'react';
import { Button } from '#app/design-system/buttons/Button';
import type { FormApi, FormConfig } from '#app/design-system/form/createForm';
import { Form, useForm } from '#app/design-system/form/Form';
import { Text } from '#app/design-system/primitives';
import { ScrollableContainer } from '#app/design-system/scrolling/ScrollableContainer';
import styled, { activeTheme, shadowed, useTheme } from '#app/design-system/styling';

export type FavouriteFormProps<Values> = {
  handleValidate: FormConfig<Values>['validate'];
  /** Gets valid values only, and says whether they were saved. */
  handleSubmit(values: Values): Promise<boolean>;
};

/** The form of a tab. It is emptied only once its values are saved, so a failure keeps them. */
export function useAddForm<Values>(
  initialValues: Values,
  { handleValidate, handleSubmit }: FavouriteFormProps<Values>,
  onAdded?: () => void,
) {
  return useForm({
    initialValues,
    validate: handleValidate,
    async onSubmit(values, form) {
      if (!(await handleSubmit(values))) return;
      form.resetForm();
      onAdded?.();
    },
  });
}

/** A tab: its form, then a card for each favourite. */
export const FavouritesPage = ({ children }: PropsWithChildren) => (
  <Page padding="xs">{children}</Page>
);

type PanelProps<Values> = PropsWithChildren<{ form: FormApi<Values>; title: string; info: string }>;

export function AddPanel<Values>({ form, title, info, children }: PanelProps<Values>) {
  const { grey } = useTheme().colors;

  return (
    <Panel>
      <Text role="heading" centered size="l" weight={500}>
        {title}
      </Text>
      <Text centered size="s" color={grey.darker}>
        {info}
      </Text>
      <Form form={form}>{children}</Form>
    </Panel>
  );
}

export const AddButton = (props: { label: string; loading?: boolean }) => (
  <Button submit big block secondary loadingIsManagedByForm {...props} />
);

const Page = styled(ScrollableContainer)`
  gap: ${activeTheme.spaces.xs}px;
`;

const Panel = shadowed(styled.View`
  gap: ${activeTheme.spaces.xxxs}px;
  padding: ${activeTheme.spaces.xs}px;
  border-radius: 24px;
  background-color: ${activeTheme.colors.common.white};
`);
