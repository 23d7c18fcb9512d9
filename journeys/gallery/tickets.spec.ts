import { scan } from '../scan';
import { expect, specimen, test } from './gallery';

for (const theme of ['normal', 'contrast'])
  test(`a gate reads the code, accents included, in the ${theme} theme`, async ({ page }) => {
    await page.goto(`/?page=tickets&theme=${theme}`);
    const code = specimen(page, 'PassengerTicket').getByRole('img', { name: /Code du billet/ });

    expect(await scan(code)).toBe('ZENTA|K7Q2ZX|Éloïse Müller-Nuñez|Orléans > Besançon|3-41');
  });
