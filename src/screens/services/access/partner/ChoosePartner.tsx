/*
 * Lets the user say which partner manages access for the home's organisation, then looks up the
 * matching profile and opens the confirmation step with it. The form values are first reduced to a
 * partner, or to undefined while they are incomplete; the same reduction enables the button and
 * guards the submit. The edition flag decides the layout: either a choice between a code and
 * "small organisation", or a code plus a verification code.
 */
import { useDispatch } from 'react-redux';
import { Paragraph } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { PinInputField } from '#/components/PinInputField';
import { RadioButton } from '#/components/RadioButton';
import { SubmitButton } from '#/components/SaveButton';
import { BaseSpacer, LargeSpacer } from '#/components/Spacer';
import { EditionConfig } from '#/core/config';
import { handleError } from '#/core/errors';
import { useForm } from '#/core/forms/useForm';
import { NavigationService } from '#/core/navigation';
import { dispatchRequest } from '#/core/store/area/outcome';
import { useAbortController } from '#/core/utils/hooks/effects';
import { useAmsScreenTranslation } from '#/core/utils/hooks/useAmsScreenTranslation';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showError } from '#/core/utils/snackbar';
import { fetchOrganization } from '#/homes/access';
import { organizationErrors } from '#/homes/errorSources';
import { useAmsHome, useOrganization } from '../hooks';
import { findProfile, type Partner } from './findProfile';
import { usePartnerHeader } from './header';

/**
 * Read once when the module loads, so it is the same for the validation, the field chain and the
 * layout.
 */
const { emsSmallOrganization } = EditionConfig;

type Values = { way: 'emsCode' | 'smallOrganization'; emsToken: string; verificationCode: string };
/**
 * Without the edition flag no radio button is rendered, so `way` keeps this initial value and both
 * codes are required.
 */
const initialValues: Values = { way: 'emsCode', emsToken: '', verificationCode: '' };

/** Undefined while a code is missing. The code fields report only whole codes. */
function partnerOf({ way, emsToken, verificationCode }: Values): Partner | undefined {
  // A code typed before switching to this option is ignored.
  if (way === 'smallOrganization') return way;
  // With the edition flag set, the token alone is enough, because the verification field is not
  // shown.
  if (!emsToken || !(emsSmallOrganization || verificationCode)) return undefined;
  // Typing "ab1" sends "AB1". An empty verification code becomes undefined rather than an empty
  // string.
  return { emsToken: emsToken.toUpperCase(), verificationCode: verificationCode || undefined };
}

export function ChoosePartner() {
  const { t, tAmsScreen } = useAmsScreenTranslation('selectPartner');
  const dispatch = useDispatch();
  const header = usePartnerHeader();
  const snackbar = useSnackbar([organizationErrors]);
  const { location, scope } = useAmsHome();
  const { organization } = useOrganization();
  const signal = useAbortController();

  // Runs in up to two requests, organisation first and profile second, and checks the abort signal
  // after each, so an aborted screen neither navigates nor reports an error.
  async function onChoosePartner(values: Values) {
    const partner = partnerOf(values);
    if (!partner) return;
    let record = organization;
    // The load started by `useOrganization` may not have finished or may have failed, so the
    // record is fetched here when it is needed. Without an organisation id it stays empty, and
    // `findProfile` then rejects with `EMS_NOT_FOUND`.
    if (!record && location?.organizationId) {
      // A failure reaches the snackbar through `organizationErrors`.
      const { result } = await dispatchRequest(dispatch, fetchOrganization(location.id, location.organizationId));
      if (!result || signal?.aborted) return;
      record = result.data;
    }
    // The signal reaches only the lookup request. Creating a small organisation's profile does not
    // take it and may finish after an abort, which is why the result is checked here too.
    await findProfile(scope.locationId, record, partner, signal).then(
      (profile) => signal?.aborted || NavigationService.navigate('ConfirmPartner', profile),
      async (reason) => signal?.aborted || showError(await handleError(reason)),
    );
  }
  // The chain names just the fields that are rendered, so it has to change together with the
  // layout below.
  const form = useForm({
    values: initialValues,
    chain: emsSmallOrganization ? ['emsToken'] : ['emsToken', 'verificationCode'],
    onSubmit: onChoosePartner,
  });
  // The text key is built from the value: `emsCode` reads `emsCodeOptionLabel`. Renaming a value
  // therefore means renaming its text.
  const option = (way: Values['way']) => (
    <RadioButton
      value={way}
      label={tAmsScreen(`${way}OptionLabel`)}
      checked={form.values.way === way}
      onCheck={() => form.setValues({ way })}
    />
  );

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header {...header} />
      <FullScreen.Body>
        <Paragraph>{tAmsScreen('choosePartnerDescription')}</Paragraph>
        <LargeSpacer />
        {emsSmallOrganization ? option('emsCode') : <Paragraph>{tAmsScreen('emsTokenInputLabel')}</Paragraph>}
        <BaseSpacer />
        <PinInputField
          {...form.field('emsToken')}
          accessibilityLabel={tAmsScreen(emsSmallOrganization ? 'emsCodeOptionLabel' : 'emsTokenInputLabel')}
          length={3}
          allowedCharacterType="alphanumeric"
          password={false}
          autoFocus
          clearOnFocus
        />
        <LargeSpacer />
        {emsSmallOrganization ? (
          option('smallOrganization')
        ) : (
          <>
            <Paragraph>{tAmsScreen('verificationCodeInputLabel')}</Paragraph>
            <BaseSpacer />
            <PinInputField
              {...form.field('verificationCode')}
              accessibilityLabel={tAmsScreen('verificationCodeInputLabel')}
              length={4}
              password={false}
              clearOnFocus
            />
          </>
        )}
      </FullScreen.Body>
      <FullScreen.Footer>
        <SubmitButton form={form} disabled={!partnerOf(form.values)}>
          {t('confirm')}
        </SubmitButton>
      </FullScreen.Footer>
    </FullScreen>
  );
}
