import type { PropsWithChildren } from 'react';
import { Button } from '../../design-system/buttons/Button';
import { useForm, useFormState } from '../../design-system/form/Form';
import type { IconName } from '../../design-system/primitives';
import { useIntl } from '../../intl';
import { FormFoot, FormPage } from '../account/FormPage';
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
