import { useEffect, useRef } from 'react';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import type { CodeCameraRef } from '#/platform/CodeCamera';
import { vibrate } from '#/platform/vibration';

/** Reads one code, then pauses until `resume` or the screen's next focus. Spread `scannerProps` into `QRScanner`. */
export function useSingleScan(onCode: (text: string) => void) {
  const focused = useScreenFocused();
  const scanner = useRef<CodeCameraRef>(null);
  // A ref, since the camera reports a code many times before the next render.
  const armed = useRef(true);
  useEffect(() => {
    if (focused) armed.current = true;
  }, [focused]);

  function onBarCodeRead({ data }: { data: string }) {
    if (!armed.current || !scanner.current) return;
    armed.current = false;
    vibrate(400);
    scanner.current.pausePreview();
    onCode(data);
  }
  function resume() {
    armed.current = true;
    scanner.current?.resumePreview();
  }
  return { scannerProps: { ref: scanner, onBarCodeRead }, resume };
}
