import { useState } from 'react';
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { PhoneRow } from '#/components/PhoneRow';
import { SaveButton } from '#/components/SaveButton';
import { BaseSpacer } from '#/components/Spacer';
import { contactEmailInput } from '#/components/TextField/inputs';
import { EditionConfig } from '#/core/config';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { findDevice, useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { emailRule, nameRule, object, string } from '#/core/utils/validation';
import { guestUsersErrors } from '#/homes/errorSources';
import { createGuestUser } from '#/homes/guests';
import { selectRootId } from '#/homes/selectors';
import { InsetParagraph } from '../paragraphs';
import { newGuestBody } from './forms';
import { checkGatewayOnline, texts } from './guest';
import { PeriodError, PeriodFields } from './PeriodFields';
import {
  changeValidity,
  initialValidity,
  periodChoices,
  type Validity,
  type ValidityPeriod,
  validFromRule,
  validToRule,
} from './validity';

const schema = (openedAt: Date) =>
  object({
    name: nameRule,
    email: emailRule,
    phone: string().phone('phonePrefix', 'validations.invalidPhoneNumber'),
    validFrom: validFromRule(openedAt),
    validTo: validToRule,
  });

export function AddGuestUser({ route }: ScreenProps<'AddGuestUser'>) {
  const t = useTexts();
  const { previousRouteName, doorLockId } = route.params ?? {};
  const rootLocationId =
    useAppSelector((root) => findDevice(root, doorLockId ?? '')?.rootLocationId ?? selectRootId(root)) ?? '';
  const [openedAt] = useState(() => new Date());
  const phonePrefix: string = EditionConfig.defaultPhonePrefixCountryCode;
  const form = useForm({
    values: { name: '', email: '', phone: '', phonePrefix, ...initialValidity(openedAt) },
    schema: schema(openedAt),
    chain: ['name', 'email', 'phone'],
    save: (values) => checkGatewayOnline(rootLocationId) && createGuestUser(newGuestBody(rootLocationId, values)),
    onSaved: ({ id }) =>
      NavigationService.replace('EditGuestUser', { id, previousRouteName, rootLocationId, doorLockId }),
  });
  const snackbar = useSnackbar([guestUsersErrors]);

  const { validityPeriod } = form.values;
  const change = (changed: Partial<Validity>) => form.setValues(changeValidity(form.values, changed));
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.addUserHeaderTitle`)} />
      <FullScreen.Body noPadding>
        <InsetParagraph>{t(`${texts}.userAccessInfo`)}</InsetParagraph>
        <TextFieldContainer>
          <TextField autoTrim label={t(`${texts}.customNameFieldLabel`)} {...form.field('name')} />
        </TextFieldContainer>
        <TextFieldContainer>
          <TextField {...contactEmailInput} label={t(`${texts}.customEmailFieldLabel`)} {...form.field('email')} />
        </TextFieldContainer>
        <PhoneRow
          country={{ ...form.field('phonePrefix'), label: t(`${texts}.customCountryPrefixFieldLabel`) }}
          phone={{ ...form.field('phone'), label: t(`${texts}.customPhoneNumberFieldLabel`) }}
        />
        <PeriodFields period={form.values} onChange={change} earliest={openedAt}>
          <Menu.PickerItem
            label={t(`${texts}.validityPeriodItemLabel`)}
            data={periodChoices(validityPeriod).map((value) => ({
              value,
              label: t(`${texts}.validityPeriod.${value}`),
            }))}
            value={validityPeriod}
            onChange={(value) => change({ validityPeriod: value as ValidityPeriod })}
          />
        </PeriodFields>
        <BaseSpacer />
      </FullScreen.Body>
      <FullScreen.Footer>
        <PeriodError>{form.field('validFrom').error ?? form.field('validTo').error}</PeriodError>
        <SaveButton form={form} message={false} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
