import { defineConfig } from 'vitest/config';

// Only a test that fails waits this long. On a busy machine a sound one can need seconds for its first import.
export default defineConfig({ test: { testTimeout: 60_000, hookTimeout: 60_000, expect: { poll: { timeout: 50_000 } } } });
