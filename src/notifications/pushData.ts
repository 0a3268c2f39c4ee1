import { dayjs } from '#/core/i18n';
import { parseBoolean, parseNumber } from '#/core/utils/conversions';

// Every field of a push message is a string. One that is blank, or not the number or date it should be, is missing.

const text = (value?: string) => (value?.trim() ? value : undefined);

function number(value?: string) {
  const parsed = parseNumber(text(value));
  return Number.isFinite(parsed) ? parsed : undefined;
}

function validDate(value?: string | number) {
  return value !== undefined && dayjs(value).isValid() ? dayjs(value).toDate() : undefined;
}
const epochDate = (value?: string) => validDate(number(value));
const date = (value?: string) => validDate(number(value) ?? text(value));

const parsers = {
  type: text,
  timestamp: epochDate,
  rootLocationId: text,
  rootLocationName: text,
  address: text,
  locationId: text,
  deviceModelId: text,
  deviceName: text,
  deviceManualName: parseBoolean,
  /** The device's floor. */
  parentLocationName: text,
  /** The device's room. */
  locationName: text,
  firstName: text,
  lastName: text,
  email: text,
  userName: text,
  temperature: number,
  feature: text,
  aubrelAlarmId: text,
  ruleName: text,
  ruleNames: text,
  noMovementInMinutes: number,
  roomOccupancyInMinutes: number,
  lastMovement: date,
  minTemperature: number,
  maxTemperature: number,
  temperatureReached: number,
  phoneNumber: text,
  countryCode: text,
};
export type PushNotificationData = { [Field in keyof typeof parsers]?: ReturnType<(typeof parsers)[Field]> };

export const parsePushData = (data: Record<string, string> = {}): PushNotificationData =>
  Object.fromEntries(Object.entries(parsers).map(([field, parse]) => [field, parse(data[field])]));

export const parsePushWords = ({ title, body }: { title?: string; body?: string } = {}) => ({
  title: text(title),
  body: text(body),
});
