/** For tests: lets promises and timers without a delay run. It counts turns, since a busy machine fits fewer into a fixed time. */
export async function settled(): Promise<void> {
  for (let turn = 0; turn < 5; turn++) await new Promise((next) => setTimeout(next));
}
