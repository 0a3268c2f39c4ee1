import { Platform, StyleSheet, Text } from 'react-native';
import { Flag } from '#/components/Flag';
import { FullScreen } from '#/components/FullScreen';
import { WizardButtons } from '#/components/Wizard';
import { EditionConfig } from '#/core/config';
import { CountryISOCode, findCountryByCode, useCountryName } from '#/core/countries';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { ChoiceList } from '../ChoiceList';
import { openNextStep } from '../flow';
import { setInstallationPartnerCode } from '../state/requests';

const PARTNER_PREFIX = 'TSV';
const countries = [CountryISOCode.NO, CountryISOCode.SE, CountryISOCode.DK];
type Country = (typeof countries)[number];

const codeOf = (country: Country) => EditionConfig.installationPartnerCodes?.[country] ?? '';
const numberOf = (country: Country) => Number.parseInt(codeOf(country), 10);

// Only iOS itself reliably renders flag emoji; a browser that stands in for it may lack the font.
const CountryFlag = ({ code }: { code: Country }) =>
  Platform.OS !== 'ios' ? (
    <Flag code={code} width={18} height={12} />
  ) : (
    <Text aria-hidden allowFontScaling={false} style={styles.emoji}>
      {findCountryByCode(code)?.country_flag}
    </Text>
  );

/** Chooses the partner by country, in an edition that has the partners' codes built in. */
export function InstallationCountry() {
  const t = useTexts();
  const countryName = useCountryName();
  const snackbar = useSnackbar();
  const form = useForm({
    values: { country: 'NO' as Country },
    save: ({ country }) => setInstallationPartnerCode(PARTNER_PREFIX + codeOf(country), country, numberOf(country)),
    onSaved: (_, { country }) =>
      openNextStep({
        done: 'partner',
        partner: { installationCountry: country, partnerNumberCode: numberOf(country) },
      }),
  });

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t('screens.installation.selectCountry.screenTItle')} />
      <FullScreen.Body noPadding>
        <ChoiceList
          items={countries.map((code) => ({
            itemKey: code,
            primaryText: countryName(code) ?? findCountryByCode(code)?.country_name,
            rightIconComponent: <CountryFlag code={code} />,
          }))}
          value={form.values.country}
          onChange={(country) => form.setValues({ country })}
        />
      </FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons form={form} back={false} />
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({ emoji: { fontSize: 16 } });
