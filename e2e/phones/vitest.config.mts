import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { alias: [{ find: /^#\//, replacement: `${import.meta.dirname}/../../src/` }] },
  // Node 20 needs a flag for WebSocket.
  test: { include: ['e2e/phones/*.test.ts'], testTimeout: 120_000, execArgv: ['--experimental-websocket'] },
});
