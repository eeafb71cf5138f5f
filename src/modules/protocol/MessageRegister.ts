import { receivers } from './data/messages'

// Every file here declares messages and makes their receiver. Kept by names, they would be a tenth of the game's script.
import.meta.glob(['./*.ts', '!./MessageRegister.ts', '!./*.test.ts'], { eager: true })

/** Tells the message manager of all messages that the server may send. */
export class MessageRegister {
  static register(): void {
    for (const receiver of receivers) receiver.register()
  }
}
