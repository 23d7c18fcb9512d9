import {
  Button,
  Form,
  InputCheckbox,
  InputPassword,
  InputRadio,
  InputSelect,
  InputText,
  useForm,
} from '#app/DesignSystem';
import { Page, Specimen, useReport } from '#app/gallery/Specimen';

type Values = {
  gender?: 'F' | 'M';
  name: { first: string; last: string };
  birthdate: string;
  phone: string;
  floor?: number;
  password: string;
  accepts: boolean;
};

const initialValues: Values = {
  name: { first: '', last: '' },
  birthdate: '',
  phone: '',
  password: '',
  accepts: false,
};
const GENDERS = [
  { key: 'F', label: 'Madame' },
  { key: 'M', label: 'Monsieur' },
] as const;
const FLOORS = [
  { level: 0, name: 'En bas' },
  { level: 1, name: 'À l’étage' },
];
const SENDING_MS = 400;

function validate({ gender, name, birthdate, floor, accepts }: Values) {
  const errors = {
    ...(!gender && { gender: 'genderInvalid' }),
    ...(!name.first && { name: { first: 'mandatory' } }),
    ...(birthdate.length < 10 && { birthdate: 'invalidBirthDateFormat' }),
    ...(floor === undefined && { floor: 'fieldRequired' }),
    ...(!accepts && { accepts: 'cgv' }),
  };
  return Object.keys(errors).length > 0 ? errors : undefined;
}

export function FormPage() {
  const [shown, report] = useReport();
  const form = useForm({
    initialValues,
    validate,
    async onSubmit({ password: _password, ...values }, { resetForm }) {
      await new Promise(resolve => setTimeout(resolve, SENDING_MS));
      report(JSON.stringify(values, null, 1));
      resetForm();
    },
  });
  const { paths } = form;

  return (
    <Page>
      <Form form={form}>
        <Specimen title="Form" isRoomy>
          <InputRadio fieldPath={paths.gender} label="Civilité" requiredLabel options={GENDERS} />
          <InputText fieldPath={paths.name.first} label="Prénom" requiredLabel autoTrimOnBlur />
          <InputText fieldPath={paths.name.last} label="Nom" format="uppercase" />
          <InputText
            fieldPath={paths.birthdate}
            label="Date de naissance"
            requiredLabel
            mask="date"
          />
          <InputText fieldPath={paths.phone} label="Téléphone" mask="phone" />
          <InputSelect
            fieldPath={paths.floor}
            label="Étage"
            placeholder="Choisir"
            data={FLOORS}
            keyExtractor={floor => floor.level}
            labelExtractor={floor => floor.name}
          />
          <InputPassword fieldPath={paths.password} label="Mot de passe" canSubmitWithReturnKey />
          <InputCheckbox fieldPath={paths.accepts} text="J’accepte les conditions" />
          <Button submit loadingIsManagedByForm big block label="Valider" />
          {shown}
        </Specimen>
      </Form>
    </Page>
  );
}
