import { TRAVELERS_TYPE } from '#core/booking/travelers';
import { birthdateSchema } from '#core/validators/birthdate';
import { asBoolean, isText } from '#core/validators/conversions';
import { cardNumberSchema } from '#core/validators/discountCard';
import { restrictiveEmailValidator } from '#core/validators/email';
import { ErrorKeys } from '#core/validators/errorKeys';
import { personSchema } from '#core/validators/names';
import { phoneNumberSchema } from '#core/validators/phoneNumber';
import { orEmpty, required } from '#core/validators/presence';
import { ANYTHING, type FieldRule, type Fields, resolve, type Scope } from '#core/validators/rule';

export const familyCardSchema: Fields = {
  communityCode: ({ parent: { familyCard } }) =>
    isText(familyCard) && familyCard !== ''
      ? required({ type: 'text', empty: ErrorKeys.EMPTY })
      : { type: 'text' },
  familyCard: ({ parent }) => (isText(parent.familyCard) ? cardNumberSchema : ANYTHING),
};

const adultBirthdate = birthdateSchema({
  max: 'minAdultBirthDate',
  maxKey: ErrorKeys.AGE_MATCH_YOUNG,
});

const accompanistBirthdate = birthdateSchema({
  max: 'minAccompanyingPersonBirthDate',
  maxKey: ErrorKeys.ACCOMPAGNYING_PERSON_MIN_AGE,
});

const isFreeAccompanist = ({ parent, context }: Scope) =>
  !!context.isFreeAccompanist && parent.id === 'passenger_2';

export const accompanyingPersonSchema = {
  birthdate: scope => (isFreeAccompanist(scope) ? accompanistBirthdate : ANYTHING),
} satisfies Fields;

/** A customer who travels has entered these in the customer section. */
const unlessCustomer =
  (rule: FieldRule): FieldRule =>
  scope =>
    asBoolean(scope.parent.isCustomer) === true ? ANYTHING : resolve(rule, scope);

const email = orEmpty(restrictiveEmailValidator);

export const adultSchema: Fields = {
  isCustomer: required({ type: 'boolean' }),
  type: { type: 'text', only: [[TRAVELERS_TYPE.ADULT]] },
  email,
  gender: unlessCustomer(personSchema.gender),
  firstName: unlessCustomer(personSchema.firstName),
  lastName: unlessCustomer(personSchema.lastName),
  ...familyCardSchema,
  phoneNumber: ({ parent: { id = 'passenger_1' } }) =>
    id === 'passenger_1' ? phoneNumberSchema : orEmpty(phoneNumberSchema),
  birthdate: unlessCustomer(scope =>
    isFreeAccompanist(scope) ? accompanyingPersonSchema.birthdate(scope) : adultBirthdate,
  ),
  allowsWhatsApp: required({ type: 'boolean' }),
};

export const adultSchemaWithEmail: Fields = { ...adultSchema, email: required(email) };

export const childSchema: Fields = {
  ...personSchema,
  ...familyCardSchema,
  birthdate: birthdateSchema({
    min: 'minChildBirthDate',
    minKey: ErrorKeys.AGE_MATCH_CHILD,
    maxKey: ErrorKeys.AGE_MATCH_CHILD,
  }),
  type: { type: 'text', only: [[TRAVELERS_TYPE.CHILD]] },
};
