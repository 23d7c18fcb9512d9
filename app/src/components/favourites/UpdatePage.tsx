import type { PropsWithChildren } from 'react';
import { FormFoot, FormPage } from '#app/components/account/FormPage';
import { Button } from '#app/design-system/buttons/Button';
import { useForm, useFormState } from '#app/design-system/form/Form';
import type { IconName } from '#app/design-system/primitives';
import { useIntl } from '#app/intl';
import type { FavouriteFormProps } from './AddPanel';

export type UpdateFormProps<Values> = FavouriteFormProps<Values> & {
  initialValues: Values;
  handleDelete(): void;
};

type Props<Values> = PropsWithChildren<UpdateFormProps<Values> & { icon: IconName; title: string }>;

/** The fields of one favourite, with the buttons that save and delete it. */
export function UpdatePage<Values>({ icon, title, children, ...props }: Props<Values>) {
  const texts = useIntl().t('favourites');
  const form = useForm({
    initialValues: props.initialValues,
    validate: props.handleValidate,
    onSubmit: props.handleSubmit,
  });
  const isSaving = useFormState(form, state => state.isSubmitting);

  return (
    <FormPage form={form} icon={icon} title={title}>
      {children}
      <FormFoot>
        <Button submit big block secondary label={texts.save} loading={isSaving} />
        <Button
          big
          block
          secondary
          outlined
          label={texts.delete}
          disabled={isSaving}
          onPress={() => props.handleDelete()}
        />
      </FormFoot>
    </FormPage>
  );
}
