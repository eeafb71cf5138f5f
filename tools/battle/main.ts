import { runBundled } from './runBundled'

// `npm run battle`; the report's script tells its options. Bundling pays only for many battles.
const args = process.argv.slice(2)
// It ends the process itself.
if (args.includes('--online')) await import('./online/report')
const script =
  (args.includes('--laws') && 'laws/report') || (args.includes('--roster') && 'roster') || 'report'
if (script !== 'report' || args.some(arg => arg.startsWith('--count'))) {
  const { status } = await runBundled(`tools/battle/${script}.ts`, args, 'inherit')
  process.exit(status ?? 1)
}
await import('./report')
