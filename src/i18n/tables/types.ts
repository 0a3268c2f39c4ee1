/** A complete table: every text that English has, and no other. */
export type Full<T> = { [K in keyof T]: T[K] extends string ? string : Full<T[K]> };

/** A table with gaps, which English fills. */
export type Some<T> = { [K in keyof T]?: T[K] extends string ? string : Some<T[K]> };
