/*
 * Asks what kind of place is being installed, with a free name for the type "OTHER". The offered
 * types depend on the edition and on whether the user is a technician. The list sets `type` in the
 * form, which in turn enables or disables the name field and decides whether the name is
 * validated. Submitting stores the choice and then lets `openNextStep` pick the next screen.
 */
import { useDispatch } from 'react-redux';
import { DisableableView } from '#/components/DisableableView';
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { BaseSpacer } from '#/components/Spacer';
import { WizardButtons } from '#/components/Wizard';
import { EditionConfig } from '#/core/config';
import { type LocationType, locationBasicTypes, locationCommunityTypes } from '#/core/enums';
import { useForm } from '#/core/forms/useForm';
import { type TextKey, useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { selectIsTechnician } from '#/core/store/user';
import { messageWith } from '#/core/utils/formatters/messages';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { object, string } from '#/core/utils/validation';
import { ChoiceList } from '../ChoiceList';
import { openNextStep } from '../flow';
import { setLocationType } from '../state/areas';

const texts = 'screens.installation.selectLocationType';
/**
 * The blacklist is optional; without it no type is left out.
 */
const { locationTypeBlacklist, locationTypeI18nKey } = EditionConfig;

/**
 * The name counts only while "OTHER" is chosen: it must then have 3 to 25 characters, so "ab" is
 * refused and "Hut" passes. For other types the field is disabled, and a rule on it would block
 * the user with an error that cannot be corrected.
 */
const schema = object({
  customTypeName: string().when('type', {
    is: 'OTHER',
    // biome-ignore lint/suspicious/noThenProperty: Yup's name for the branch.
    then: (name) =>
      name
        .required('validations.required')
        .min(3, messageWith('validations.min', { min: 3 }))
        .max(25, messageWith('validations.max', { max: 25 }))
        .noEmoji('validations.invalidSymbol'),
  }),
});

/**
 * Community types come first, and only for technicians. "OTHER" is added after the filter, so a
 * blacklist cannot remove it and the list is never empty.
 */
function offeredTypes(isTechnician: boolean): LocationType[] {
  const types = [...(isTechnician ? locationCommunityTypes : []), ...locationBasicTypes];
  return [...types.filter((type) => !locationTypeBlacklist?.includes(type)), 'OTHER'];
}

export function SelectLocationType({ route }: ScreenProps<'SelectLocationType'>) {
  const t = useTexts();
  const dispatch = useDispatch();
  const snackbar = useSnackbar();
  const types = offeredTypes(useAppSelector(selectIsTechnician));
  // The first offered type is preselected, so there is always a choice to submit. If the blacklist
  // removes all the rest, that is "OTHER".
  const form = useForm({
    values: { type: types[0], customTypeName: '' },
    schema,
    chain: ['customTypeName'],
    onSubmit: ({ type, customTypeName }) => {
      // Stored before the next step opens, because later screens read the type from the store: the
      // address form uses it to decide on its community field.
      dispatch(setLocationType(type, customTypeName));
      openNextStep({ done: 'type', type, partner: route.params });
    },
  });
  const isOther = form.values.type === 'OTHER';
  // After the render, because the field takes the focus only once it is editable.
  useDidMountEffect(() => {
    // Leaving "OTHER" removes the errors of a name that no longer counts. Coming back to it with a
    // name already typed keeps that name and does not move the focus.
    if (!isOther) form.clearErrors();
    else if (!form.values.customTypeName) form.focus('customTypeName');
  }, [isOther]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body noPadding>
        <ChoiceList
          items={types.map((type) => ({
            itemKey: type,
            primaryText: t(`locationType.${locationTypeI18nKey[type]}` as TextKey),
          }))}
          value={form.values.type}
          onChange={(type) => form.setValues({ type })}
        />
        <TextFieldContainer>
          <DisableableView disabled={!isOther}>
            <TextField
              {...form.field('customTypeName')}
              autoTrim
              editable={isOther}
              label={t(`${texts}.customTypeFieldLabel`)}
            />
          </DisableableView>
        </TextFieldContainer>
        <BaseSpacer />
      </FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons back={false} onPress={form.submit} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
