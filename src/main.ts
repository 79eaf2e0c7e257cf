/*
 * Starts the app and writes a failed start to the console.
 */
import { start } from './app/start';

start().catch((error: unknown) => console.error(error));
