import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { findChromium } from './findChromium';

if (!findChromium() && !existsSync(chromium.executablePath())) install();

function install() {
  const isDebianRoot = existsSync('/usr/bin/apt-get') && process.getuid?.() === 0;
  try {
    if (isDebianRoot) {
      run('apt-get', 'update', '-q');
      run('apt-get', 'install', '-y', '-q', '--no-install-recommends', 'chromium', 'fonts-liberation');
    } else {
      run('npx', 'playwright', 'install', 'chromium');
    }
  } catch {
    console.error('The journeys need Chromium: install it, or name it in CHROMIUM_PATH.');
    process.exit(1);
  }
}

function run(command: string, ...args: string[]) {
  execFileSync(command, args, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });
}
