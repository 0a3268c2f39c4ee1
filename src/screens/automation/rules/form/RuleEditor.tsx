import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import { SaveButton } from '#/components/SaveButton';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { deleteRule } from '#/homes/automation';
import { automationErrors, commandErrors } from '#/homes/errorSources';
import { cancelAddingRules, confirmDelete } from '../../shared/questions';
import { selectAutomationLoading } from '../../shared/selectors';
import type { RuleValues } from '../kinds';
import { RuleNameField } from './fields';
import type { RuleForm } from './useRuleForm';

/** Asks, then deletes. The screen closes by itself once the rule has left the store. */
function useDeleteRuleAlert() {
  const { busy, send } = useRequest();
  async function ask(name: string, id: string) {
    if (await confirmDelete('Rule', name)) send(deleteRule(id));
  }
  return { busy, ask };
}

type Props<Values extends RuleValues> = {
  rule: RuleForm<Values>;
  title: string;
  /** False while the values do not make a rule. */
  canSave?: boolean;
  /** The fields between the name and the delete button. */
  children: ReactNode;
  /** For a form with a long list, which scrolls the rest of the form as its header and footer. */
  renderList?: (parts: { header: ReactElement; footer?: ReactElement }) => ReactElement;
};

/** The frame of a rule's whole form on one screen: name, fields, delete and save. */
export function RuleEditor<Values extends RuleValues>({
  rule,
  title,
  canSave = true,
  children,
  renderList,
}: Props<Values>) {
  const t = useTexts();
  const { form, stored, editable } = rule;
  const loading = useAppSelector(selectAutomationLoading);
  const snackbar = useSnackbar([automationErrors, commandErrors]);
  const { bottom } = useSafeAreaInsets();
  const deletion = useDeleteRuleAlert();
  useLeaveGuard(!stored || form.dirty, { ask: stored ? undefined : cancelAddingRules, blocked: form.busy });

  const header = (
    <>
      <RuleNameField rule={rule} />
      {children}
    </>
  );
  const footer =
    stored && editable ? (
      <Button
        mode="outlined"
        backgroundColor={Colors.negative}
        loading={deletion.busy}
        disabled={loading || deletion.busy}
        onPress={() => deletion.ask(form.values.ruleName, stored.id)}
        style={styles.delete}
      >
        {t('delete')}
      </Button>
    ) : undefined;

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={title} navigationIconName={stored ? 'arrow-left' : 'close'} />
      {renderList ? (
        // A read-only form has no footer that keeps the last row above the system's navigation bar.
        renderList({ header, footer: editable ? footer : <View style={{ height: bottom }} /> })
      ) : (
        <FullScreen.Body noPadding>
          {header}
          {footer}
        </FullScreen.Body>
      )}
      {editable && (
        <FullScreen.Footer alwaysShowDivider={renderList !== undefined}>
          <SaveButton form={form} message={false} disabled={loading || !canSave} />
        </FullScreen.Footer>
      )}
    </FullScreen>
  );
}

const styles = StyleSheet.create({ delete: { margin: Metrics.baseMargin } });
