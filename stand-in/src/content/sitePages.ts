import type { Call, Page } from '../frame/operation';
import { html } from '../pages/html';
import { page, pageAddress } from '../pages/layout';

/** Replaces the operator's web site. */
export const sitePages: Page[] = [
  {
    route: 'GET /site/tos/cgu.pdf',
    show: ({ t }) => pdf(t('Conditions du service', 'Terms of use')),
  },
  { route: 'GET /site', show: sitePage },
  { route: 'GET /site/*', show: sitePage },
];

function sitePage(call: Call) {
  const { t, url } = call;
  const content = html`
    <p>${t('Ici se trouverait la page', 'Here would be the page')}</p>
    <p><code id="address">${url.pathname}${url.search}</code></p>
    <ul>
      <li><a id="faq" href="${pageAddress(call, '/site/faq')}">${t('Aide', 'Help')}</a></li>
      <li>
        <a id="terms" href="/sales/site/tos/cgu.pdf">${t('Conditions (PDF)', 'Terms (PDF)')}</a>
      </li>
      <li>
        <a id="elsewhere" href="https://elsewhere.example/"
          >${t('Un autre site', 'Another site')}</a
        >
      </li>
      <li><a id="home" href="/sales/site">${t('Accueil du site', 'Home page')}</a></li>
    </ul>
  `;
  return page(call, t('Site ZENTA', 'ZENTA website'), content);
}

/** One page with one line of plain letters. */
function pdf(line: string) {
  const drawing = `BT /F1 24 Tf 72 760 Td (ZENTA - ${line}) Tj ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];

  let file = '%PDF-1.4\n';
  let index = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  objects.forEach((object, at) => {
    index += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
  });
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}`;

  return new Response(`${file}${index}${trailer}\n%%EOF\n`, {
    headers: { 'Content-Type': 'application/pdf' },
  });
}
