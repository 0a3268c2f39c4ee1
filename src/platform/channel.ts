/** News of one kind, for whoever wants to hear it. */
export function channel<News = void>() {
  // Entries, so that one handler may listen twice.
  const handlers = new Set<{ handle: (news: News) => void }>();
  return {
    /** Returns the function that ends it. */
    listen(handle: (news: News) => void) {
      const entry = { handle };
      handlers.add(entry);
      return () => void handlers.delete(entry);
    },
    emit(news: News) {
      for (const { handle } of [...handlers]) handle(news);
    },
  };
}
