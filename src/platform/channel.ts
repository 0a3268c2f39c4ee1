/** A minimal event emitter for one kind of event. */
export function channel<Event = void>() {
  // Wrapped in objects, so that the same function can subscribe twice.
  const handlers = new Set<{ handle: (event: Event) => void }>();
  return {
    /** Returns the unsubscribe function. */
    listen(handle: (event: Event) => void) {
      const entry = { handle };
      handlers.add(entry);
      return () => void handlers.delete(entry);
    },
    emit(event: Event) {
      for (const { handle } of [...handlers]) handle(event);
    },
  };
}
