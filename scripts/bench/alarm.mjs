// How soon the true alarm state shows on a slow network, in round trips.
import { controlOf, signIn, viewport } from './session.mjs';

/** Delays each request, and each message of the socket, by `latency` milliseconds. */
async function slowDown(context, latency) {
  const later = (action) => setTimeout(action, latency);
  await context.route('**/*', (route) => {
    const isRequest = route.request().resourceType() === 'fetch';
    return isRequest ? later(() => route.continue().catch(() => {})) : route.continue();
  });
  await context.routeWebSocket('**/*', (socket) => {
    const server = socket.connectToServer();
    server.onMessage((message) => later(() => socket.send(message)));
  });
}

/** Milliseconds until a change shows that happened while the app was closed, and in the background. */
async function measure(chrome, address, latency) {
  const control = controlOf(address);
  const context = await chrome.newContext({ viewport });
  let page = await context.newPage();
  const change = (state) =>
    control('state', 'PATCH', { alarm: { villa: { state, timestamp: new Date().toISOString() } } });
  async function untilShown(text, action) {
    const since = performance.now();
    await action();
    await page.getByTestId('AlarmState').filter({ hasText: text }).waitFor({ timeout: 60_000 });
    return performance.now() - since;
  }

  await control('reset', 'POST', { scenario: 'demo' });
  await signIn(page, address);
  await page.close();
  await slowDown(context, latency);
  await change('BREACHED');
  await control('tokens', 'POST', { action: 'expire' });
  page = await context.newPage();
  const start = await untilShown('Burglar alarm', () => page.goto(address));

  await page.waitForTimeout(3000 + 10 * latency);
  await page.evaluate(() => phone.background());
  await change('DISARMED');
  const back = await untilShown('Disarmed', () => page.evaluate(() => phone.foreground()));
  await context.close();
  return { start, back };
}

/** At a start with an expired access token, and after a return from the background. */
export async function roundTrips(chrome, address) {
  const latency = 2000;
  const [fast, slow] = [await measure(chrome, address, 0), await measure(chrome, address, latency)];
  return { start: (slow.start - fast.start) / latency, back: (slow.back - fast.back) / latency };
}
