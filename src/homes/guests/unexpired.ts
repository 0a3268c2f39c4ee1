const endOf = ({ validTo }: { validTo?: string }) => Date.parse(validTo ?? '');
/** The guests whose validity has not ended, the one who expires first on top. */
export const unexpired = <Guest extends { validTo?: string }>(guests: Guest[], now: number) =>
  guests.filter((guest) => endOf(guest) > now).sort((a, b) => endOf(a) - endOf(b));
