/** Resolves with the result of `work`, or with undefined if that takes longer than `limit` milliseconds. */
export const resultWithin = <Result>(limit: number, work: Promise<Result>): Promise<Result | undefined> =>
  Promise.race([work, new Promise<undefined>((resolve) => setTimeout(resolve, limit, undefined))]);
