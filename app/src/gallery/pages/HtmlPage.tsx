import { Box } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { Banner, HTML } from '#app/DesignSystem';
import { Page, Specimen } from '#app/gallery/Specimen';

const BANNER = `<p><span class="bold">Travaux</span> entre Lyon et Marseille ce week-end.
  <a href="https://zenta.example/works">Voir les horaires</a></p>`;

const ARTICLE = `
  <h2>Vos bagages</h2>
  <p>Un bagage <strong>cabine</strong> et un bagage <em>&agrave; main</em> sont compris&nbsp;:
     voir <a href="https://zenta.example/luggage">les dimensions</a>.<br>Au-del&agrave;, comptez 5&#160;&euro;.</p>
  <ul>
    <li>Étiquetez chaque bagage à votre nom, avec un numéro où vous joindre.
    <li>Rangez-le :<ol><li>sous le siège,</li><li>ou <u>au bout</u> de la voiture.</li></ol>
  </ul>
  <hr>
  <p style="text-align: center; color: #CA005D; position: fixed">Bon voyage&nbsp;!</p>
  <img src="/sales/img/content/coast.png" alt="Un train longe la mer">`;

const HOSTILE = `
  <script>document.title = 'broken into'</script><style>* { display: none }</style>
  <p onclick="document.title = 'broken into'">Only this text is left,
  <a href=" JaVa&#115;cript:document.title = 'broken into'">and this is no link</a>.</p>
  <img src="x" onerror="document.title = 'broken into'"><iframe src="/"></iframe>`;

export function HtmlPage() {
  const { colors, font } = useTheme();

  return (
    <>
      <Banner html={BANNER} />
      <Page>
        <Specimen title="HTML">
          <HTML source={{ html: ARTICLE }} />
        </Specimen>
        <Specimen title="HTML, with styles">
          <HTML
            source={{ html: ARTICLE }}
            baseStyle={{ color: colors.common.black, fontSize: font.size.m }}
            tagsStyles={{
              h2: { color: colors.secondary.dark, fontWeight: '500' },
              strong: { color: colors.primary.main },
              ul: { margin: 0 },
            }}
          />
        </Specimen>
        <Specimen title="Banner, longer than a fifth of its parent">
          <Box style={{ height: 300 }}>
            <Banner html={BANNER.repeat(4)} />
          </Box>
        </Specimen>
        <Specimen title="HTML, hostile">
          <HTML source={{ html: HOSTILE }} />
        </Specimen>
      </Page>
    </>
  );
}
