// The four builds that browser tests and the bench open, side by side: most of a build runs on one core.
import { execFile } from 'node:child_process';
import { rmSync } from 'node:fs';
import { promisify } from 'node:util';

const builds = [['production'], ['browser-test'], ['browser-test,trial', '--base-href', '/trial/'], ['kit', '--base-href', '/kit/']];

// Two of them stand inside the folder of a third, which must not clear it meanwhile.
for (const folder of ['dist/app', 'dist/browser-test']) rmSync(folder, { recursive: true, force: true });
await Promise.all(
  builds.map(async (build) => {
    const command = [
      'node_modules/@angular/cli/bin/ng.js',
      'build',
      '--no-delete-output-path',
      '--no-progress',
      '--configuration',
      ...build,
    ];
    // All four compile the same files, so one checks their types and templates.
    const env = { ...process.env, NG_BUILD_TYPE_CHECK: String(build[0] === 'production') };
    const { stdout, stderr } = await promisify(execFile)(process.execPath, command, { env });
    console.log(`${stderr}Built ${build[0]}: ${/Initial total.*/.exec(stdout)?.[0].replace(/[\s|]+/g, ' ')}`);
  }),
);
