import { useDidMountEffect } from '#/core/utils/hooks/effects';
import type { Form } from './useForm';

/** Writes what a sub-form returned in a route parameter into a field, and clears that field's message. */
export function useReturnedValue<Values extends object, Name extends keyof Values & string>(
  form: Pick<Form<Values>, 'values' | 'setValues' | 'setErrors'>,
  name: Name,
  value: NoInfer<Values[Name]> | undefined,
) {
  useDidMountEffect(() => {
    if (value === undefined) return;
    form.setValues({ [name]: value } as Partial<Values>);
    form.setErrors({ [name]: undefined } as Parameters<typeof form.setErrors>[0]);
  }, [value]);
}
