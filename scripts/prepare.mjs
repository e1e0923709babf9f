import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readFileSync,
  readdirSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { createServer } from 'node:net';
import { basename, dirname, join, sep } from 'node:path';
import { fileURLToPath } from 'node:url';

/** What every command of the repository starts with. Node's own modules only: nothing is installed yet. */
export const root = dirname(dirname(fileURLToPath(import.meta.url)));
process.chdir(root);

/** The toolkit's commands neither ask questions nor look for newer versions of themselves. */
export const quietToolkit = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  CI: '1',
};

const sha256 = (content) => createHash('sha256').update(content).digest('hex');

export function fail(message) {
  console.error(message);
  process.exit(1);
}

const oldestNode = '20.19.4';

/** Installs the dependencies when they weren't installed from this lock file, with these patches. */
export function installDependencies() {
  const { node } = process.versions;
  if (node.localeCompare(oldestNode, 'en', { numeric: true }) < 0) {
    fail(`Node.js ${oldestNode} or newer is needed; this is ${node}.`);
  }
  const marker = join('node_modules', '.installed-lock');
  const patches = readdirSync('patches').sort();
  const sources = ['package-lock.json', ...patches.map((name) => join('patches', name))];
  const current = sha256(sources.map((path) => readFileSync(path, 'utf8')).join(''));
  if (existsSync(marker) && readFileSync(marker, 'utf8').trim() === current) return;
  console.log('Installing dependencies …');
  const npm = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (npm.status !== 0) fail('The dependencies could not be installed.');
  writeFileSync(marker, current);
}

/** Ends the command when its port is taken, before it begins anything. The variable names the port. */
export function needPort(variable, standard, command, host) {
  const given = process.env[variable] || standard;
  const port = Number(given);
  if (!Number.isInteger(port) || port < 0 || port > 65535) {
    fail(
      `${variable}=${given} is no port. Take a number up to 65535: ${variable}=${standard} ${command}`,
    );
  }
  return new Promise((resolve) => {
    const probe = createServer();
    probe.on('error', ({ code, message }) =>
      fail(
        code === 'EADDRINUSE'
          ? `Port ${port} is taken. Take another one: ${variable}=${port + 100} ${command}`
          : message,
      ),
    );
    probe.listen(port, host, () => probe.close(resolve));
  });
}

const isWindows = process.platform === 'win32';
const running = new Set();

/** Ends a command and all that it has started. A shown one is only told to: it ends the rest itself. */
function end(child) {
  const isShown = !child.stdout;
  try {
    if (isWindows || isShown) child.kill();
    else process.kill(-child.pid, 'SIGKILL');
  } catch {
    // It had ended already.
  }
}

process.on('exit', () => running.forEach(end));
for (const signal of ['SIGHUP', 'SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(1));

/**
 * Runs a command of the dependencies, or a program by its path; resolves to its exit code and, unless it is
 * shown, its output. What isn't shown leaves nothing running, and is ended when it takes longer than so many
 * minutes.
 */
export function run(name, args, { show = false, env = process.env, minutes } = {}) {
  return new Promise((resolve) => {
    const isCommand = name !== 'node' && !name.includes(sep);
    const program = name === 'node' ? process.execPath : name;
    const child = spawn(isCommand ? join('node_modules', '.bin', name) : program, args, {
      env,
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
      shell: isWindows && isCommand,
      // In a group of its own, which can be ended as a whole.
      detached: !show && !isWindows,
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('error', (error) => resolve({ code: 1, output: String(error) }));
    child.on('close', (code, signal) => {
      if (signal) output += `\n${name} was ended by ${signal}.`;
      resolve({ code: code ?? 1, output });
    });
    running.add(child);
    const giveUp = () => {
      output += `\n${name} was still running after ${minutes} minutes.`;
      end(child);
    };
    const limit = minutes && setTimeout(giveUp, minutes * 60_000);
    child.on('exit', () => {
      clearTimeout(limit);
      running.delete(child);
      end(child);
    });
  });
}

const sources = [
  'src',
  'public',
  'assets',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

function newestChange(path) {
  if (!existsSync(path)) return 0;
  const stat = statSync(path);
  if (!stat.isDirectory()) return stat.mtimeMs;
  return Math.max(stat.mtimeMs, ...readdirSync(path).map((name) => newestChange(join(path, name))));
}

/** Builds the app for browsers, or ends the command with the reason why it can't be built. */
export const buildWebApp = (options) => exportWebApp(options).catch((error) => fail(error.message));

/** A build for developers has the gallery too. */
export const exportWebApp = ({ forDevelopers = false, minutes } = {}) =>
  forDevelopers
    ? exportApp(' for developers', join('build', 'developers'), ['-p', 'web', '--dev'], minutes)
    : exportApp('', 'dist', ['-p', 'web'], minutes);

const systems = ['-p', 'android', '-p', 'ios'];
/** For any script engine, and not only for that of phones. */
const asText = ['--no-bytecode', '--no-minify'];

export const exportPhoneApps = ({ minutes } = {}) =>
  exportApp(' for phones', join('build', 'phones'), [...systems, ...asText], minutes);

/** Builds the app into a folder, unless the last build was begun after the last change to what it is made of. */
async function exportApp(forWhom, folder, kind, minutes) {
  const stamp = join('build', `${basename(folder)}-settings`);
  const settings = sha256(
    JSON.stringify(
      Object.entries(process.env)
        .filter(([name]) => name.startsWith('NORVANTA_'))
        .sort(),
    ),
  );
  const upToDate =
    existsSync(folder) &&
    existsSync(stamp) &&
    readFileSync(stamp, 'utf8') === settings &&
    statSync(stamp).mtimeMs > Math.max(...sources.map(newestChange));
  if (!upToDate) {
    console.log(`Building the app${forWhom} …`);
    // Should the build be stopped, the folder holds half an app.
    rmSync(stamp, { force: true });
    const begun = new Date();
    const build = await run('expo', ['export', ...kind, '--output-dir', folder], {
      env: quietToolkit,
      minutes,
    });
    if (build.code !== 0) throw new Error(build.output);
    mkdirSync('build', { recursive: true });
    writeFileSync(stamp, settings);
    utimesSync(stamp, begun, begun);
  }
  return folder;
}
