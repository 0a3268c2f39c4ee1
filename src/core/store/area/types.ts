import type { Action, PayloadAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import type { Confirmation, gatewayWaits } from './gateway';

/** Shared by all requests of an area. It may dim a screen, but it never says how one particular request ended. */
export type Status = { loading: boolean; error: number | null };

/** Selects an area's status record. Where the slice has none of that shape, `write` stores the changes. */
export type StatusOf<Slice> = ((slice: Slice) => Status) | { write: (slice: Slice, changes: Partial<Status>) => void };

export type AreaOptions<Root, Slice, Target> = {
  status: StatusOf<Slice>;
  /** Selects the current subject: the selected home, the open lock, the search text. */
  selectSubject?: (root: Root) => string | null;
  /** The part of the slice that `reduce` receives. By default the slice itself, and late responses are dropped. */
  target?: (slice: Slice, meta: Meta) => Target | undefined;
  /** Required by `confirmed` requests. */
  gateway?: ReturnType<typeof gatewayWaits>;
  /** A subject that is left was cancelled: its requests then end without an error, unless they `reportLate`. */
  cancelable?: true;
};

export type CallOptions = {
  /** For `confirmed` commands. Pass it to the HTTP request, so that it is not sent after the gateway's timeout. */
  signal?: AbortSignal;
  /** Sent by `silently`. */
  silent?: true;
};

export type RequestRow<Target, Args extends unknown[], Payload, Result, Failure, Event> = {
  /** Does the work and returns the success payload. Whatever it throws becomes the failure. */
  call: (payload: Payload, subject: string | null, how: CallOptions) => Promise<Result> | SagaIterator<Result>;
  /** Writes the result into the state. */
  reduce?: (target: Target, result: Result) => void;
  /** Changes nothing on the backend. A user who has left the screen is not told that it failed. */
  read?: true;
  /** The live event by which the gateway confirms the command. */
  confirmed?: Confirmation<Payload, Event>;
  /** Skip this request while another of its type and subject is running, e.g. the next page of a list. */
  single?: (payload: Payload) => boolean;
  /** Drop a response if a later request of the same type and subject has already succeeded. */
  latest?: true;
  /**
   * For an unpaged list or one entry: the actions that change it. Those dispatched during the request are applied again
   * on top of the response, by this area's `reduce` and `on` cases only. These cases must not add an entry twice.
   */
  replay?: () => { type: string }[];
  /**
   * For a command: does this later action replace it? An arming replaces a disarming of the same home. The first such
   * action aborts the command silently, as the two could otherwise arrive in reverse order.
   */
  supersededBy?: (payload: Payload, later: PayloadAction<unknown>) => boolean;
  /** A command that the user may give again while it runs, after this many milliseconds. Until then it is a double tap. */
  repeatable?: number;
  /** Store the error even if the user has switched to another subject meanwhile. */
  reportLate?: true;
  /** Starting the request neither sets `loading` nor clears `error`. */
  quiet?: true;
  /** The request's subject, if its payload names one. Defaults to the area's current subject. */
  subject?: (payload: Payload) => string | null | undefined;
  /** Builds the payload from the action creator's arguments. */
  payload?: (...args: Args) => Payload;
  /** Builds the failure payload, if it is more than the error code. */
  failure?: (error: number, payload: Payload, reason: unknown) => Failure;
  /** Overrides the default action types, which end in "_SUCCESS" and "_FAILURE". */
  types?: { success?: string; failure?: string };
};

/** The `meta` of a success or failure action. */
export type Meta = {
  id?: string;
  /** The request's subject. */
  subject: string | null;
  /** The request's subject is not the current one. */
  late: boolean;
  /** Other requests of the area are still running. */
  others: boolean;
  /** A later `latest` request has already succeeded: only the status changes. */
  outdated?: true;
  /**
   * The user need not learn how it ended: it was sent `silently`, another subject is selected, the gateway's timeout has
   * reported the failure, or a later command has replaced this one. An error is not stored.
   */
  silent?: true;
  /** Actions received during the request, to apply on top of the response. */
  replay?: Action[];
};
export type ResponseAction<Payload> = PayloadAction<Payload, string, Meta>;

/** `meta.id` identifies this one request. `meta.result` exists only in the type, to carry the result's type. */
export type RequestAction<Payload = unknown, Result = unknown> = PayloadAction<
  Payload,
  string,
  { id: string; repeatable?: number; read?: true; silent?: true; result?: Result }
>;

/** How one request ended. Neither `done` nor an `error` means it was skipped or abandoned. */
export type Outcome<Result = unknown> = { done: boolean; error: number | null; result?: Result };
