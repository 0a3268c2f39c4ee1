import { StyleSheet, View } from 'react-native';
import { FormikCheckbox, type FormikCheckboxProps } from '#/components/FormikCheckbox';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { textColour } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { LocalErrorCode } from '#/core/errors';
import { useTexts } from '#/core/i18n';
import { openLink } from '#/core/utils/openLink';
import { showError } from '#/core/utils/snackbar';

/** A checkbox that accepts a document, with a link to that document. */
export function Consent({ document, url, ...checkbox }: FormikCheckboxProps & { document: string; url: string }) {
  const t = useTexts();
  async function openDocument() {
    if (!(await openLink(url))) showError(LocalErrorCode.UNKNOWN_ERROR);
  }
  return (
    <View style={styles.row}>
      <FormikCheckbox {...checkbox} />
      {/* Beside the checkbox, not inside: its label ignores touches. */}
      <Typography style={styles.label}>
        {`${t('iAccept')} `}
        <Typography role="link" style={styles.link} onPress={openDocument}>
          {document.toUpperCase()}
        </Typography>
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginHorizontal: Metrics.baseMargin,
    marginBottom: Metrics.smallMargin,
  },
  label: { flex: 1, fontSize: 14, lineHeight: 20, marginLeft: Metrics.smallMargin },
  link: {
    fontWeight: '500',
    textDecorationLine: 'underline',
    color: textColour('#fff', Colors.primary, Colors.primaryText),
  },
});
