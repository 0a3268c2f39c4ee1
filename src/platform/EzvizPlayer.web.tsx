import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { demoDevice } from './cameraService.web';
import type { EzvizPlayerProps } from './EzvizPlayer';
import { written } from './files.web';
import { facts } from './phone.web';

const [WIDTH, HEIGHT] = [640, 360];
const CONNECTING_MS = 400;
const FRAME_MS = 80;
/** Of the encrypted demo device; the simulator's villa has it stored. */
const VERIFICATION_CODE = 'ABCDEF';
const WRONG_CODE = 400036;

/** A street with a passing car, and the camera's name and clock. */
function drawFrame(canvas: HTMLCanvasElement | null, name: string) {
  const context = canvas?.getContext('2d');
  if (!context) return;
  const box = (colour: string, ...frame: [x: number, y: number, width: number, height: number]) => {
    context.fillStyle = colour;
    context.fillRect(...frame);
  };
  const hue = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0) * 7, 0) % 360;
  box('#9db8cc', 0, 0, WIDTH, HEIGHT);
  box('#6d8f62', 0, 210, WIDTH, 150);
  box(`hsl(${hue} 30% 45%)`, 370, 100, 190, 130);
  for (const left of [395, 490]) box('#f3e7b8', left, 130, 45, 45);
  box('#55585c', 0, 270, WIDTH, 64);
  const car = ((Date.now() / 8) % (WIDTH + 120)) - 120;
  box('#e8e8e8', car, 280, 120, 30);
  box('#e8e8e8', car + 25, 258, 65, 24);
  box('rgba(0,0,0,0.5)', 0, 0, WIDTH, 44);
  context.fillStyle = '#fff';
  context.font = '22px sans-serif';
  context.fillText(`${name}   ${new Date().toTimeString().slice(0, 8)}`, 16, 30);
}

export function EzvizPlayer(props: EzvizPlayerProps) {
  const { ref, deviceSerial, cameraNo, verificationCode, autoplay = false, containerStyle, style, children } = props;
  const canvas = useRef<HTMLCanvasElement>(null);
  const [running, setRunning] = useState(autoplay);
  const report = useEffectEvent((error: number | null) =>
    error === null ? props.onPlaySuccess?.() : props.onPlayFailure?.(error),
  );

  useEffect(() => {
    if (!running) return;
    const device = demoDevice(deviceSerial);
    const name = device?.cameraInfo.find((camera) => camera.cameraNo === cameraNo)?.cameraName ?? deviceSerial;
    let frames: ReturnType<typeof setInterval> | undefined;
    const connecting = setTimeout(() => {
      const error =
        facts.cameraPlayError ?? (device?.isEncrypt && verificationCode !== VERIFICATION_CODE ? WRONG_CODE : null);
      if (error === null) {
        drawFrame(canvas.current, name);
        frames = setInterval(() => drawFrame(canvas.current, name), FRAME_MS);
      }
      report(error);
    }, CONNECTING_MS);
    return () => {
      clearTimeout(connecting);
      clearInterval(frames);
    };
  }, [running, deviceSerial, cameraNo, verificationCode]);

  useImperativeHandle(
    ref,
    () => ({
      start: () => setRunning(true),
      stop: () => setRunning(false),
      enableZoom() {},
      setZOrderOnTop() {},
      capturePicture(path) {
        const content = canvas.current?.toDataURL('image/jpeg');
        if (content) setTimeout(() => written.set(path, { time: new Date(), content }), facts.cameraCaptureDelay);
      },
    }),
    [],
  );

  return (
    <View style={containerStyle}>
      <View style={[StyleSheet.absoluteFill, style]}>
        <canvas
          ref={canvas}
          width={WIDTH}
          height={HEIGHT}
          style={{ width: '100%', height: '100%', objectFit: 'contain' }}
        />
      </View>
      {children}
    </View>
  );
}
