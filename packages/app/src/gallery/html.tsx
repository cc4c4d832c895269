/*
 * Renders three HTML strings through the same component, each in a card: a rich product
 * description, a short set of terms with its own tag styles, and markup that tries to run scripts
 * and restyle the page. The strings are constants, so the result depends only on how RenderHtml
 * treats them.
 */
import { Card } from '~/components/kit/Card/Card';
import { RenderHtml } from '~/components/kit/RenderHtml/RenderHtml';
import { Gallery, Section } from './Gallery';

/**
 * Several li, th and td tags are left unclosed, a list is nested in another, and some letters are
 * written as entities, so the parser has to close tags and decode text as a browser would.
 */
const description = `
  <h3>Queijo minas frescal</h3>
  <p>Feito com <strong>leite pasteurizado</strong> de fazendas da região, é <em>leve</em> e vai bem com
  <u>goiabada</u>.<br>Consuma em até 5 dias.</p>
  <ul><li>Sem conservantes</li><li>Fonte de prote&iacute;na, para quem treina e para quem s&oacute; gosta de um bom
  lanche<ul><li>17 g em cada 100 g</li></ul></li></ul>
  <ol><li>Abra a embalagem<li>Escorra o soro</ol>
  <table><tr><th>Por porção<th>30 g</tr><tr><td>Valor energético<td>69 kcal</tr><tr><td>Sódio<td>130 mg</tr></table>
  <hr>
  <blockquote>Mantenha refrigerado.</blockquote>
  <p><small>Imagem ilustrativa.</small> <a href="https://pomarim.example/queijos">Conheça a fazenda</a></p>`;

/**
 * Any script, handler or javascript: address that ran would set the title to "roubado", and
 * applied styles would cover the page in red or hide it, so a leak is plain to see.
 */
const hostile = `
  <script>document.title = 'roubado'</script>
  <p onclick="document.title = 'roubado'" style="position:fixed;inset:0;background:red">Um texto comum.</p>
  <img src="x" onerror="document.title = 'roubado'">
  <a href="javascript:document.title = 'roubado'">Um endereço que não abre.</a>
  <iframe src="javascript:parent.document.title = 'roubado'"></iframe>
  <svg onload="document.title = 'roubado'"></svg>
  <style>* { display: none }</style>`;

const terms =
  '<h3>Regulamento do clube</h3><p>1. O cadastro é gratuito.</p><p>2. Os pontos valem 12 meses.</p>';
/**
 * Keyed by tag name; only div and h3 are given styles here.
 */
const termsStyles = { div: { fontSize: 14, color: '#1A202C' }, h3: { fontSize: 14, marginVertical: 8 } };

export default function Html() {
  return (
    <Gallery title="HTML">
      <Section title="Descrição">
        <Card>
          <RenderHtml>{description}</RenderHtml>
        </Card>
      </Section>
      <Section title="Regulamento">
        <Card>
          <RenderHtml tagsStyles={termsStyles}>{terms}</RenderHtml>
        </Card>
      </Section>
      <Section title="Hostil">
        <Card>
          <RenderHtml>{hostile}</RenderHtml>
        </Card>
      </Section>
    </Gallery>
  );
}
