import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    projects: [
      {
        extends: './vite.config.ts',
        test: {
          name: 'node',
          include: ['{src,content,server,tools,tests}/**/*.test.ts'],
          exclude: ['**/*.page.test.ts'],
        },
      },
      {
        // Tests that drive the built page in Chromium.
        extends: './vite.config.ts',
        test: {
          name: 'browser',
          include: ['{src,tests}/**/*.page.test.ts'],
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
})
