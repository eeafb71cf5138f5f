/*
 * Chooses from the command line which tool to run and hands the arguments on. Help and the online
 * report are dealt with first. Other reports run as a bundle in a process of their own, whose
 * status becomes this one's, and a single battle is imported directly.
 */
import { runBundled } from './runBundled'

const HELP = `npm run battle -- [options]

Robot against robot, without a display:
  --seed 7                  which battle
  --count 50                so many, from that seed on
  --deck wizard,ninja,elf,king,panda  --robot easy      for both sides
  --other-deck ...            --other-robot ...         for the second one

  --balance                 random decks on several cores: each hero's share of victories, by level and gear;
                            --deck and --robot as above, and --cores 3
  --ladder                  how often a careless and a sensible player win at each trophy count, and how long it takes;
                            --trophies 300,600 and --players sensible choose
  --modes                   what each other mode is worth to somebody idle, careless and sensible: victories, waves,
                            minutes, gold, and how far all battles lead; --trophies 300,2400 and --only co-op,trials
  --roster                  random decks: which effects never act
  --laws                    any decks and gear: which law of battles they break
  --online                  two clients and the fight server: whether they agree; as rivals,
                            or in one of the modes --coop, --hunt, --duel, --mythic, --bounty, --guildBoss
These take --seed and --count, too; --roster and --laws also --only statue,rabbit, for battles with one of these heroes.`

// Bundling pays only for many battles.
const args = process.argv.slice(2)
if (args.includes('--help')) {
  console.log(HELP)
  process.exit()
}
// It ends the process itself.
if (args.includes('--online')) await import('./online/report')
const scripts = {
  '--laws': 'laws/report',
  '--roster': 'roster',
  '--balance': 'balance',
  '--ladder': 'ladder',
  '--modes': 'modes/report',
}
/**
 * The order of scripts decides if several are asked for: --laws goes before --roster. Without any
 * of them it is the plain report.
 */
const script = Object.entries(scripts).find(([option]) => args.includes(option))?.[1] ?? 'report'
// Comparing the beginning finds both "--count 50" and "--count=50". A status of null, from a
// process that did not end by itself, becomes 1 and so does not pass for success.
if (script !== 'report' || args.some(arg => arg.startsWith('--count'))) {
  const { status } = await runBundled(`tools/battle/${script}.ts`, args, 'inherit')
  process.exit(status ?? 1)
}
await import('./report')
