import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { handleError, LocalErrorCode } from '#/core/errors';
import { formatError } from '#/core/errors/format';
import { type TextKey, useTexts } from '#/core/i18n';
import { rememberScreen } from '#/core/navigation';
import { useFocusCheck } from '#/core/navigation/useScreenFocused';
import type { Outcome } from '#/core/store/area';
import { type Requests, type ResultOf, sendRequests } from '#/core/store/area/sendRequests';
import { messageFormats } from '#/core/utils/formatters/messages';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { hideError, markErrorHandled, reportFailure, showError } from '#/core/utils/snackbar';
import type { AnyObjectSchema } from '#/core/utils/validation';
import { FieldError } from './fieldError';
import { type ChainProps, useFieldChain } from './useFieldChain';
import { validate } from './validate';
import { type Baseline, changedFields, sameValue, withSaved, withStored } from './values';

type Name<Values> = keyof Values & string;
type Errors<Values> = Partial<Record<Name<Values>, string>>;
/** The request or requests of a save. `false` or nothing: do not save, e.g. after the user declined a question. */
export type SaveRequests<Sent = Requests> = Sent | false | undefined | Promise<Sent | false | undefined>;

export type FormOptions<Values, Sent> = {
  /** The stored or initial values. Compared by value, so they may be built on every render. */
  values: Values;
  /** What a change of `values` refills: the fields that the user has not edited (default), all of them, or none. */
  refill?: 'untouched' | 'all' | 'never';
  /** Messages are text keys, or `messageWith(key, params)`. */
  schema?: AnyObjectSchema;
  /** By default only a submit validates, and its messages stay until the next one. */
  validateOnChange?: boolean;
  /** The text or PIN fields that the return key moves through, in order. A submit focuses the first invalid one. */
  chain?: readonly NoInfer<Name<Values>>[];
  /** Builds the request from valid values. `changed` has the fields that differ from the starting point. */
  save?: (values: NoInfer<Values>, changed: Partial<NoInfer<Values>>) => SaveRequests<Sent>;
  /** Instead of `save`, for a form that sends no request, such as a wizard step. The form stays dirty. */
  onSubmit?: (values: NoInfer<Values>) => unknown;
  /** After a successful `save`. If the user has left the screen: once it is focused again. */
  onSaved?: (result: ResultOf<Sent>, values: NoInfer<Values>) => void;
  /** Error codes that are shown under a field, with the code's own text or the given one. */
  fieldErrors?: Partial<Record<number, NoInfer<Name<Values> | readonly [name: Name<Values>, message: TextKey]>>>;
  /** Any other failure of `save`. Return true if the screen shows it; otherwise the snackbar does. */
  onError?: (code: number, parts: Outcome[]) => boolean | undefined;
};

/** Spreads into any form-bound field or menu row. */
export type Field<Value> = ChainProps & {
  name: string;
  value: Value;
  error: string | undefined;
  // A field reports a wider type than a form stores (any picker value, say); `value` is what gets type-checked.
  onChangeFieldValue: (name: string, value: unknown) => void;
};

/** What buttons and dialogs need of a form. */
export type Submittable = { dirty: boolean; busy: boolean; submit: () => Promise<boolean> };

/**
 * A form that saves through a request:
 *
 *   const form = useForm({ values: { name: group.name }, schema, save: (body) => updateGroup({ id, body }) });
 *   <TextField label={t('name')} {...form.field('name')} />
 *   <SaveButton form={form} />
 *
 * A failure is shown once and keeps what was typed. A success makes the sent values the new starting point.
 */
export function useForm<Values extends object, const Sent extends Requests = Requests>(
  options: FormOptions<Values, Sent>,
) {
  const { refill = 'untouched', schema, validateOnChange = false, chain = [] } = options;
  const t = useTexts();
  const dispatch = useDispatch();
  const isFocused = useFocusCheck();
  const [error, setFailure] = useState<number | null>(null);
  /** Identifies the running submit. */
  const running = useRef<object | null>(null);
  // A response arrives many renders after the submit, and must reach the current callbacks.
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });

  const [baseline, setBaseline] = useState<Baseline<Values>>({ stored: options.values, saved: {} });
  if (refill !== 'never' && !sameValue(options.values, baseline.stored)) {
    setBaseline(withStored(baseline, options.values));
  }
  const initialValues: Values = { ...baseline.stored, ...baseline.saved };

  // Only what the user has edited, so every other field follows the store without being copied.
  const [edits, setEdits] = useState<Partial<Values>>({});
  const [errors, replaceErrors] = useState<Errors<Values>>({});
  const [busy, setBusy] = useState(false);
  const values: Values = { ...initialValues, ...edits };
  const changed = changedFields(initialValues, edits);
  const { chainProps, focus } = useFieldChain(chain, values);

  const setErrors = (next: Errors<Values>) => replaceErrors((previous) => ({ ...previous, ...next }));
  const clearErrors = () => replaceErrors({});

  /** A field that is back at its starting point follows the store again, unless a running save is about to move that. */
  function setValues(next: Partial<Values>) {
    const saving = running.current !== null;
    setEdits((previous) => {
      const edited = { ...previous, ...next };
      return saving ? edited : changedFields(initialValues, edited);
    });
  }

  /** Replaces all messages, and resolves with the names of the invalid fields. */
  async function validateFields(checked: Values) {
    const found = schema ? await validate(schema, checked) : {};
    replaceErrors(found as Errors<Values>);
    return Object.keys(found);
  }

  /** Ends `busy`. A submit that is still running no longer concerns this form, but the snackbar shows its failure. */
  function abandon() {
    running.current = null;
    setBusy(false);
  }

  function reset() {
    abandon();
    setBaseline({ stored: latest.current.values, saved: {} });
    setEdits({});
    clearErrors();
    setFailure(null);
  }

  useDidMountEffect(() => {
    if (refill === 'all') setEdits({});
  }, [baseline.stored]);
  useDidMountEffect(() => {
    if (validateOnChange && Object.keys(edits).length + Object.keys(errors).length > 0) validateFields(values);
  }, [edits]);

  function report(code: number, parts: Outcome[]) {
    const { fieldErrors, onError } = latest.current;
    const target = fieldErrors?.[code];
    if (target) {
      const [name, message] = typeof target === 'string' ? [target, formatError(code, t)] : target;
      setErrors({ [name]: message } as Errors<Values>);
    } else if (code !== LocalErrorCode.CANCELED_BY_USER) {
      setFailure(code);
      if (!onError?.(code, parts)) return showError(code);
    }
    markErrorHandled(code);
  }

  async function validateAndSave(sent: Values, isCurrent: () => boolean) {
    const screen = rememberScreen();
    const invalid = await validateFields(sent);
    if (!isFocused()) return false;
    if (invalid.length > 0) {
      // Scrolls to its message, which may be out of sight.
      const first = chain.find((name) => invalid.includes(name));
      if (first) focus(first);
      return false;
    }
    const { save, onSubmit } = latest.current;
    if (!save) return (await onSubmit?.(sent)) !== false && isCurrent();
    const requests = await save(sent, changedFields(initialValues, sent));
    if (!requests || !isCurrent()) return false;

    // The form shows a failure once all have ended, so no screen may show the slice's copy before.
    const outcome = await sendRequests(dispatch, requests, { onFailed: markErrorHandled });
    if (!isCurrent() || !isFocused()) reportFailure(outcome.writeError);
    else if (outcome.error !== null) report(outcome.error, outcome.parts);
    if (!outcome.done || !isCurrent()) return false;
    setBaseline((previous) => withSaved(previous, sent, baseline.stored));
    setEdits((previous) => changedFields(sent, previous));
    // Until then the form stays busy, so that a wizard that was covered during its save does not save twice.
    if (latest.current.onSaved && (await screen.returned()) && isFocused() && isCurrent())
      latest.current.onSaved(outcome.result as ResultOf<Sent>, sent);
    return true;
  }

  /** Submits the form together with `next`, for a field that sets and submits in one event. */
  async function submitWith(next: Partial<Values>) {
    if (running.current) return false;
    const own = {};
    running.current = own;
    const isCurrent = () => running.current === own;
    setValues(next);
    setBusy(true);
    hideError(error);
    setFailure(null);
    const succeeded = await validateAndSave({ ...values, ...next }, isCurrent).catch(async (reason) => {
      if (!(reason instanceof FieldError)) report(await handleError(reason), []);
      else if (isCurrent()) setErrors({ [reason.field]: reason.message } as Errors<Values>);
      return false;
    });
    if (isCurrent()) abandon();
    return succeeded;
  }

  const { getValidationMessage } = messageFormats(t);
  const field = <Key extends Name<Values>>(name: Key): Field<Values[Key]> => ({
    name,
    value: values[name],
    error: getValidationMessage(errors[name]),
    onChangeFieldValue: (_, value) => setValues({ [name]: value } as Partial<Values>),
    ...chainProps(name),
  });

  return {
    values,
    /** The starting point. */
    initialValues,
    /** The fields that differ from the starting point. */
    changed,
    dirty: Object.keys(changed).length > 0,
    /** From the submit until its request has ended, including the gateway's confirmation. */
    busy,
    /** The code with which the last submit failed, unless it is shown under a field. */
    error,
    field,
    setValues,
    /** Sets messages (text keys or texts) under fields; `undefined` removes one. */
    setErrors,
    clearErrors,
    /** Shows every field's message without submitting. */
    validate: () => void validateFields(values),
    /** Focuses a field of `chain`. */
    focus,
    /** Drops edits and errors, and starts again from `values`. */
    reset,
    abandon,
    /** Resolves with whether the form was valid and saved. Ignored while a submit is running. */
    submit: () => submitWith({}),
    submitWith,
  };
}

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;
