import { type AnyObjectSchema, type SchemaDescription, ValidationError } from '#/core/utils/validation';

/** Per field, the message of its first failing rule. Fields with an empty text are validated as absent. */
export async function validate(schema: AnyObjectSchema, values: object): Promise<Record<string, string>> {
  const filled = Object.fromEntries(Object.entries(values).filter(([, value]) => value !== ''));
  const failure = await schema.validate(filled, { abortEarly: false }).then(
    () => undefined,
    (reason: unknown) => reason,
  );
  if (failure === undefined) return {};
  if (!(failure instanceof ValidationError)) throw failure;

  // Yup lists failures in the order they finish, which puts async rules last. Restore the declared order.
  const { fields } = schema.describe({ value: filled });
  const position = ({ path = '', type }: ValidationError) =>
    (fields[path] as SchemaDescription | undefined)?.tests?.findIndex(({ name }) => name === type) ?? 0;
  const errors: Record<string, string> = {};
  for (const { path = '', message } of [...failure.inner].sort((a, b) => position(a) - position(b))) {
    // An error inside a nested value belongs to its top-level field.
    errors[path.split(/[.[]/)[0]] ??= message;
  }
  return errors;
}
