import { start, url, press, see, control, onCard, button } from './walk.mts';
await control('POST','reset');
const [w,h]=[Number(process.argv[2] ?? 360), Number(process.argv[3] ?? 640)];
const { browser, page, shot } = await start(w,h);
await page.goto(url + '/home'); await page.waitForTimeout(4000);
const down = async (d=420) => { await page.mouse.move(180, 400); await page.mouse.wheel(0, d); await page.waitForTimeout(700); };
for (const [term, name] of [['ron añejo', /^Marebrisa.*Ron|Ron añejo/], ['energizante', /Bebida energizante.*\$/], ['cigarrillos', /Cigarrillos.*\$/], ['hidratante', /Bebida hidratante.*\$/]] as const) {
  await page.goto(url + '/plp-search/?term=' + encodeURIComponent(term)); await page.waitForTimeout(2500);
  await control('POST','faults',{match:'product', kind:'delay', ms: 3000, times: 1, });
  await button(page, name).click(); await page.waitForTimeout(700); await down(500); await shot('early');
  await page.waitForTimeout(3500); await shot('late'); await control('DELETE','faults');
}
await page.goto(url+'/product/ron-anejo-3-anos-marebrisa-x-750-ml/p'); await page.waitForTimeout(2500); await down(600); await shot('link');
await page.getByRole('link',{name:/Política de Venta/}).click(); await page.waitForTimeout(3000); await shot('policy'); console.log(page.url());
await browser.close();
