import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { alias: [{ find: /^#\//, replacement: `${import.meta.dirname}/../../src/` }] },
  test: {
    include: ['e2e/phones/*.test.ts'],
    // Compiling a bundle with Hermes takes minutes on a busy machine.
    testTimeout: 300_000,
    // Node 20 needs a flag for WebSocket.
    execArgv: ['--experimental-websocket'],
  },
});
