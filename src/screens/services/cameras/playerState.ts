/*
 * Decides what the camera player does next, as a pure function of the current state and one event.
 * Opening leads to a question for the code or straight to starting, and a wrong code leads back to
 * the question with camera and mode kept.
 */
import { EzvizErrorCode } from '#/core/errors';
import type { EzvizDevice } from '#/homes/records';
import type { Camera } from '#/platform/cameraService';

export type Playing = { status: 'asking' | 'starting' | 'playing'; camera: Camera; code?: string; fullScreen: boolean };
type PlayerState = { status: 'idle' } | Playing;
export type PlayerEvent =
  | { type: 'open'; camera: Camera; device: EzvizDevice; fullScreen: boolean }
  | { type: 'code'; code: string }
  | { type: 'failed'; error: number }
  | { type: 'started' | 'switchMode' | 'close' };

export const idle: PlayerState = { status: 'idle' };

export const isWrongCode = (error: number) => error === EzvizErrorCode.EZ_SDK_VALIDATECODE_NOT_MATCH;

export function playerReducer(state: PlayerState, event: PlayerEvent): PlayerState {
  if (event.type === 'open') {
    const { camera, device, fullScreen } = event;
    // An empty stored password becomes `undefined`, so an encrypted device with '' is asked for
    // its code.
    const code = device.cache?.password || undefined;
    return { status: device.isEncrypt && !code ? 'asking' : 'starting', camera, code, fullScreen };
  }
  if (state.status === 'idle' || event.type === 'close') return idle;
  // The player may still report while the question is open; everything but a code or closing is
  // ignored.
  if (state.status === 'asking')
    return event.type === 'code' ? { ...state, status: 'starting', code: event.code } : state;
  if (event.type === 'started') return { ...state, status: 'playing' };
  if (event.type === 'switchMode') return { ...state, fullScreen: !state.fullScreen };
  if (event.type === 'failed') return isWrongCode(event.error) ? { ...state, status: 'asking' } : idle;
  return state;
}
