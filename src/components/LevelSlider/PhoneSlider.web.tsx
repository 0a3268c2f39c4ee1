import { type CSSProperties, useEffect, useEffectEvent, useRef } from 'react';
import { runtime } from '#/platform/runtime';
import type { PhoneSliderProps } from './PhoneSlider';

const thumb =
  runtime.os === 'ios'
    ? 'width:28px;height:28px;margin-top:-12px;background:var(--thumb,#fff);box-shadow:0 1px 4px rgb(0 0 0/35%)'
    : 'width:16px;height:16px;margin-top:-6px;background:var(--thumb,#3f3f3f);box-shadow:0 0 2px rgb(0 0 0/35%)';
const css = `
.phone-slider{appearance:none;position:relative;display:block;width:100%;height:44px;margin:0;background:none;cursor:pointer}
.phone-slider::-webkit-slider-runnable-track{height:4px;border-radius:2px;
  background:linear-gradient(90deg,var(--minimum) var(--filled),var(--maximum) var(--filled))}
.phone-slider::-webkit-slider-thumb{appearance:none;border-radius:50%;${thumb}}
.phone-slider:disabled{opacity:.38;cursor:auto}`;
if (globalThis.document) {
  const sheet = document.createElement('style');
  sheet.textContent = css;
  document.head.append(sheet);
}

/** Colours the track up to the thumb. */
function fill(input: HTMLInputElement) {
  const [value, min, max] = [input.value, input.min, input.max].map(Number) as [number, number, number];
  input.style.setProperty('--filled', `${max > min ? ((value - min) / (max - min)) * 100 : 0}%`);
}

// The library's web slider supports neither the keyboard nor rotation.
export function PhoneSlider({
  value,
  min,
  max,
  step,
  disabled,
  label,
  thumbColor,
  trackColors,
  onSlide,
  onEnd,
}: PhoneSliderProps) {
  const input = useRef<HTMLInputElement>(null);
  const ended = useEffectEvent(() => onEnd(Number(input.current?.value)));
  useEffect(() => {
    const element = input.current;
    element?.addEventListener('change', ended);
    return () => element?.removeEventListener('change', ended);
  }, []);
  useEffect(() => {
    if (!input.current) return;
    input.current.value = String(value ?? min);
    fill(input.current);
  }, [value, min, max, step]);
  return (
    <input
      ref={input}
      className="phone-slider"
      style={{ '--thumb': thumbColor, '--minimum': trackColors[0], '--maximum': trackColors[1] } as CSSProperties}
      type="range"
      aria-label={label}
      min={min}
      max={max}
      step={step}
      disabled={disabled}
      onInput={({ currentTarget }) => {
        fill(currentTarget);
        onSlide(Number(currentTarget.value));
      }}
    />
  );
}
