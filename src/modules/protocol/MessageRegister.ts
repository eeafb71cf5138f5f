import { Receiver } from './data/messages'

/** Every file here declares messages and exports their receiver. */
const files = import.meta.glob<Record<string, unknown>>(['./*.ts', '!./MessageRegister.ts', '!./*.test.ts'], {
  eager: true,
})

/** Tells the message manager of all messages that the server may send. */
export class MessageRegister {
  static register(): void {
    for (const file of Object.values(files))
      for (const each of Object.values(file)) if (each instanceof Receiver) each.register()
  }
}
