import { typeface } from './typeface';

/** The look of the app, for pages that stand inside it. */
export const pageStyle = `
${typeface}
* { box-sizing: border-box; }
body {
  max-width: 480px;
  margin: 0 auto;
  background: #fff;
  color: #1d1d1b;
  font: 500 14px/1.5 Montserrat, "Avenir Next", "Segoe UI", system-ui, sans-serif;
  overflow-wrap: break-word;
}
main { padding: 8px 16px 32px; }
h1 { margin: 16px 0 8px; font-size: 18px; line-height: 1.3; }
h2 { margin: 24px 0 4px; font-size: 16px; line-height: 1.3; }
p { margin: 0; }
ul { margin: 0; padding-left: 20px; }
li { margin: 4px 0; }
li::marker { color: #005ca9; }
details { border-bottom: 1px solid #e5e5e5; }
details > :not(summary) { padding-bottom: 16px; }
summary { display: flex; justify-content: space-between; gap: 16px; padding: 14px 0; font-weight: 700; cursor: pointer; }
summary::-webkit-details-marker { display: none; }
summary::after { content: "+" / ""; color: #005ca9; font-size: 22px; line-height: 1; }
[open] summary::after { content: "–" / ""; }
a { color: #005ca9; }
.brand { padding: 12px 16px; }
.brand a { font-size: 22px; font-weight: 800; color: #e30613; text-decoration: none; }
.options { display: flex; gap: 24px; padding: 0 16px; }
.options a, .legal a { display: block; padding: 10px 0; }
.news { padding: 8px 16px; background: #005ca9; color: #fff; text-align: center; }
.place { width: 100%; min-height: 44px; border: 0; background: #f7f7f7; color: inherit; font: inherit; }
.extra { margin: 8px 0; padding: 16px; border-radius: 8px; background: #f7f7f7; font-weight: 700; }
.legal, footer { padding: 16px; background: #f7f7f7; }
.search { position: sticky; bottom: 0; padding: 12px 16px; border-top: 1px solid #e5e5e5; background: #fff; }
.help { position: fixed; right: 16px; bottom: 64px; padding: 10px 20px; border-radius: 24px; background: #e30613; color: #fff; }
`;
