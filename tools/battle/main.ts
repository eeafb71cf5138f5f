import { runBundled } from './runBundled'

// `npm run battle`; the report's script tells its options. Bundling pays only for many battles.
const args = process.argv.slice(2)
// It ends the process itself.
if (args.includes('--online')) await import('./online/report')
const isRoster = args.includes('--roster')
if (isRoster || args.some(arg => arg.startsWith('--count'))) {
  const { status } = await runBundled(`tools/battle/${isRoster ? 'roster' : 'report'}.ts`, args, 'inherit')
  process.exit(status ?? 1)
}
await import('./report')
