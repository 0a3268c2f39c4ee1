import { useDispatch } from 'react-redux';
import { EditionConfig } from '#/core/config';
import { type Form, useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { silently } from '#/core/store/area';
import { useAppSelector } from '#/core/store/rootState';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { createRule, fetchRule, fetchRules, updateRule } from '#/homes/automation';
import { isApartmentRole } from '#/homes/locations/widgets';
import { selectLocationReady } from '#/homes/readiness';
import { selectRole, selectRootId, selectRule } from '#/homes/selectors';
import { selectDeviceSummaries, selectRulesReadOnly } from '../../shared/selectors';
import { useUntilGone } from '../../shared/useUntilGone';
import { createBody, editBody, type RuleKind, type RuleValues } from '../kinds';

type Options<Values> = {
  /** The rule to edit. Without one the form creates a rule. */
  existingRuleId?: string;
  /** What the earlier steps of a wizard have chosen. */
  initial?: Partial<Values>;
  /** Opens the wizard's next step instead of saving. */
  onNext?: ((values: Values) => void) | false;
  /** The wizard was begun in a lock's settings, and returns there if the Automation tab is closed. */
  fromLockSettings?: boolean;
};

/**
 * A rule's form. Saves through the request that fits, and then leaves the screen. An edit replaces the whole rule, so
 * untouched fields follow the store: somebody else or a switch elsewhere may change them while the form is open.
 */
export function useRuleForm<Values extends RuleValues>(
  kind: RuleKind<Values>,
  { existingRuleId, initial, onNext, fromLockSettings }: Options<NoInfer<Values>> = {},
) {
  const t = useTexts();
  const { getDeviceNameById } = useFormats();
  const dispatch = useDispatch();
  const locationId = useAppSelector(selectRootId);
  const devices = useAppSelector(selectDeviceSummaries);
  const readOnly = useAppSelector(selectRulesReadOnly);
  const role = useAppSelector(selectRole);
  const ready = useAppSelector(selectLocationReady);
  const stored = useUntilGone(
    useAppSelector((root) => (existingRuleId ? selectRule(root, existingRuleId) : undefined)),
    Boolean(existingRuleId),
  );
  // No event reports a change of a rule, so the stored one may be older than somebody else's.
  useLoadOnFocus(existingRuleId && silently(fetchRule(existingRuleId)), { onError: () => true });
  const defaultName = t(`${kind.texts}.defaultRuleName`);

  function save(values: Values) {
    if (stored) return updateRule({ id: stored.id, body: editBody(kind, values, { devices, defaultName }) });
    if (existingRuleId || !locationId) return false;
    return createRule(createBody(kind, values, { devices, defaultName, locationId }));
  }

  function leave() {
    if (stored) {
      if (kind.refetch) dispatch(fetchRule(stored.id));
      return NavigationService.pop();
    }
    const tabOpen = EditionConfig.automationEnabled && ready && !(role && isApartmentRole(role));
    if (tabOpen || !fromLockSettings) return NavigationService.navigate('Rules');
    if (locationId) dispatch(fetchRules(locationId));
    NavigationService.goBack('RulesDoorLockStack');
  }

  const form: Form<Values> = useForm({
    values: { ...kind.toForm(stored, devices), ...initial },
    ...(onNext ? { onSubmit: onNext } : { save, onSaved: leave }),
  });
  // A model that this edition lacks has no display name.
  const deviceName = (id: string) => getDeviceNameById(id, devices) ?? devices.find((device) => device.id === id)?.name;
  return { kind, form, stored, devices, deviceName, defaultName, editable: !readOnly };
}

export type RuleForm<Values extends RuleValues> = ReturnType<typeof useRuleForm<Values>>;

/** Like `form.field`, for a picker whose change also sets the fields that `follow` returns. */
export const linkedField = <Values extends object, Name extends keyof Values & string>(
  form: Form<Values>,
  name: Name,
  follow: (value: Values[Name]) => Partial<Values>,
) => ({
  ...form.field(name),
  // Otherwise every value that the iOS wheel passes would overwrite the other fields.
  changeOnDismiss: true,
  onChangeFieldValue(_: string, value: unknown) {
    if (value !== form.values[name]) form.setValues({ [name]: value, ...follow(value as Values[Name]) });
  },
});
