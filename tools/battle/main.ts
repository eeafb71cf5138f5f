import { runBundled } from './runBundled'

const HELP = `npm run battle -- [options]

Robot against robot, without a display:
  --seed 7                  which battle
  --count 50                so many, from that seed on
  --deck wizard,ninja,elf,king,panda  --robot easy      for both sides
  --other-deck ...            --other-robot ...         for the second one

  --roster                  random decks: how often each hero's decks win
  --laws                    any decks and gear: which law of battles they break
  --online                  two clients and the fight server: whether they agree; as rivals,
                            or in one of the modes --coop, --hunt, --duel, --mythic, --bounty, --guildBoss
These three take --seed and --count, too; the first two also --only statue,rabbit, for battles with one of these heroes.`

// Bundling pays only for many battles.
const args = process.argv.slice(2)
if (args.includes('--help')) {
  console.log(HELP)
  process.exit()
}
// It ends the process itself.
if (args.includes('--online')) await import('./online/report')
const script =
  (args.includes('--laws') && 'laws/report') || (args.includes('--roster') && 'roster') || 'report'
if (script !== 'report' || args.some(arg => arg.startsWith('--count'))) {
  const { status } = await runBundled(`tools/battle/${script}.ts`, args, 'inherit')
  process.exit(status ?? 1)
}
await import('./report')
