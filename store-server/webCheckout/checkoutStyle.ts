/** What the pages of paying have beside the look of all pages. */
export const checkoutStyle = `
html { scroll-padding-bottom: 96px; }
[hidden] { display: none !important; }
.header_checkout { padding: 12px 16px; }
.header_checkout a { font-size: 22px; font-weight: 800; color: #e30613; text-decoration: none; }
.header_checkout-image { padding: 0 16px; color: #595959; }
.header_checkout-vrumo { padding: 8px 16px; background: #f7f7f7; font-weight: 700; }
#volverVrumo, #container_logout { display: block; padding: 12px 16px; }
.footer-container { margin-bottom: 80px; }
.checkout { padding-bottom: 96px; }
.checkout h2 { margin: 0; }
.checkout section, .pay { padding: 16px 0; border-top: 1px solid #e5e5e5; }
.checkout section p { margin-top: 4px; }
.message { margin: 0 0 16px; padding: 12px; border-left: 4px solid #e30613; border-radius: 8px; background: #f7f7f7; font-weight: 700; }
.address > * { display: block; }
#when { min-height: 44px; padding: 0; border: 0; background: none; color: #005ca9; font: inherit; font-weight: 700; }
.vtex-omnishipping-1-x-datePopper { position: fixed; top: var(--yClickPosition); left: 50%; z-index: 1; width: 280px; margin: 0; padding: 16px; border-radius: 8px; background: #fff; box-shadow: 0 4px 16px #0003; transform: translate(-50%, -50%); }
.buyer { position: relative; }
.link-box-edit { position: absolute; top: 4px; right: 0; display: flex; align-items: center; min-width: 44px; min-height: 44px; border: 0; background: none; color: #005ca9; cursor: pointer; }
.icon-edit::before { content: "Editar"; font: 700 14px Montserrat, system-ui, sans-serif; }
.checkout ul, .pay ul { margin: 0; padding: 0; list-style: none; }
.lines li { display: flex; align-items: center; gap: 12px; margin: 12px 0; }
.lines img { object-fit: contain; }
.lines div { flex: 1; min-width: 0; }
.lines small { display: block; color: #595959; font-size: 12px; }
.lines b { white-space: nowrap; }
.note { color: #595959; }
dl { display: grid; grid-template-columns: 1fr auto; gap: 4px 16px; margin: 16px 0 0; }
dd { margin: 0; text-align: right; }
.total { padding-top: 8px; font-size: 16px; font-weight: 800; }
.pay li { margin: 8px 0 0; border: 1px solid #e5e5e5; border-radius: 8px; }
.pay li > label { display: flex; align-items: center; gap: 12px; min-height: 48px; padding: 0 12px; font-weight: 700; }
input[type=radio] { width: 20px; height: 20px; margin: 0; accent-color: #005ca9; }
fieldset { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; margin: 0; padding: 0 12px 12px; border: 0; }
fieldset label { min-width: 0; }
.wide { grid-column: 1 / -1; }
fieldset p { color: #595959; font-size: 12px; }
.email { margin-top: 12px; }
input:not([type=radio]), select { display: block; width: 100%; min-height: 44px; margin-top: 4px; padding: 0 12px; border: 1px solid #8c8c8c; border-radius: 8px; background: #fff; color: inherit; font: inherit; font-size: 16px; }
.bar { position: fixed; inset: auto 0 0; max-width: 480px; margin: 0 auto; padding: 12px 16px; background: #fff; box-shadow: 0 -2px 8px #0002; }
.action, .second { display: block; width: 100%; min-height: 48px; border: 0; border-radius: 24px; background: #e30613; color: #fff; font: inherit; font-weight: 700; line-height: 48px; text-align: center; text-decoration: none; cursor: pointer; }
.second { margin-top: 12px; border: 1px solid #005ca9; background: #fff; color: #005ca9; }
.action:disabled { background: #e5e5e5; color: #595959; }
.vtex-account { margin-top: 24px; }
.vtex-account__page-body::before { content: "Mi cuenta"; color: #595959; }
.vtex-account__cards-list { position: relative; padding-top: 24px; }
.vtex-my-cards-1-x-paymentsList { margin: 0; padding: 0; border-top: 1px solid #e5e5e5; list-style: none; }
.vtex-my-cards-1-x-paymentsList li { display: flex; align-items: center; justify-content: space-between; min-height: 56px; margin: 0; border-bottom: 1px solid #e5e5e5; }
.vtex-my-cards-1-x-paymentsList button { min-width: 44px; min-height: 44px; border: 0; background: none; color: #005ca9; font: inherit; font-weight: 700; cursor: pointer; }
.vtex-account__cards-list .action { margin-top: 24px; }
.vtex-sticky-layout-0-x-container { position: sticky; top: 0; padding: 12px 16px; background: #fff; font-weight: 800; }
.vtex-pageHeader-link__container { padding: 8px 0; color: #005ca9; }
.vtex-store-footer-2-x-footerLayout { padding: 16px; background: #f7f7f7; }
.norvanta-kovrin-0-x-helpButton { position: fixed; right: 16px; bottom: 16px; padding: 10px 20px; border-radius: 24px; background: #e30613; color: #fff; }
.balance { color: #595959; }
.balance b { margin-right: 4px; color: #005ca9; font-size: 24px; font-weight: 800; }
.code { margin-top: 16px; padding: 16px; border: 2px dashed #005ca9; border-radius: 8px; text-align: center; }
.code h2, .vtex-fidelizacion-container .pay h2 { margin: 0 0 8px; }
.code b { display: block; font-size: 28px; line-height: 1.3; letter-spacing: 4px; }
.code small { color: #595959; font-size: 12px; }
.vtex-fidelizacion-container .pay { border: 0; }
.vtex-fidelizacion-container .pay label span:last-child { margin-left: auto; color: #595959; }
.vtex-fidelizacion-container .action { margin-top: 16px; }
.notice { padding: 48px 24px; text-align: center; }
.notice .action { margin-top: 24px; }
`;
