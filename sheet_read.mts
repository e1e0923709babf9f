// node --import tsx sheet.mts OUT.png file… : puts pictures side by side
import { chromium } from 'playwright-core';
import { readFileSync } from 'node:fs';
const [out, ...files] = process.argv.slice(2);
const browser = await chromium.launch({ executablePath: '/usr/bin/chromium' });
const page = await browser.newPage({ viewport: { width: Math.min(files.length, 5) * 380, height: 400 } });
await page.setContent(`<body style="margin:0;background:#888">${files.map((f) => `<img style="margin:4px;vertical-align:top;max-width:370px" src="data:image/png;base64,${readFileSync(f).toString('base64')}">`).join('')}`);
await page.screenshot({ path: out, fullPage: true });
await browser.close();
