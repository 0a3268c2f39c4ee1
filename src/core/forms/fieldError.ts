/** Thrown by a form's `save` or `onSubmit` to show a message (a text key or a text) under a field instead. */
export class FieldError {
  constructor(
    readonly field: string,
    readonly message: string,
  ) {}
}
