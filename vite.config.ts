import { defineConfig } from 'vitest/config'

export default defineConfig({
  // Relative addresses: the site works from any folder of any server.
  base: './',
  resolve: { tsconfigPaths: true },
  build: { target: 'es2022', reportCompressedSize: false },
  test: {
    projects: [
      {
        extends: true,
        test: {
          name: 'node',
          include: ['{src,content,server,tools,tests}/**/*.test.ts'],
          exclude: ['**/*.page.test.ts'],
        },
      },
      {
        // Tests that drive the built page in Chromium.
        extends: true,
        test: {
          name: 'browser',
          include: ['{src,tests}/**/*.page.test.ts'],
          globalSetup: 'tests/play/chromium.ts',
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
})
