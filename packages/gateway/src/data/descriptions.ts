/*
 * Builds the HTML description of a product from its name, advice for its department and, for
 * cheese, a longer block with a nutrition table. `descriptionOf` puts the parts together, and the
 * small helpers here only wrap text in tags. A section listed in `undescribed` gets no text at
 * all, whatever its department.
 */
import type { Model } from './models';

/**
 * Inserts the text as it is, without escaping, which lets the cheese block pass in links and bold
 * text.
 */
const paragraph = (text: string) => `<p>${text}</p>`;
/**
 * The first row becomes the header: index 0 is falsy and gives "th", later rows give "td".
 */
const table = (rows: [string, string, string][]) =>
  `<table>${rows
    .map((cells, index) => {
      const tag = index ? 'td' : 'th';
      return `<tr>${cells.map((cell) => `<${tag}>${cell}</${tag}>`).join('')}</tr>`;
    })
    .join('')}</table>`;

/** Advice for all products of a department. */
const care: Record<string, string> = {
  Hortifrúti: 'Selecionado no ponto certo e separado com cuidado no dia da entrega. Guarde em lugar fresco.',
  Padaria: 'Assado na loja. Para voltar a ficar crocante, aqueça por cinco minutos em forno médio.',
  Açougue: 'Cortado na hora pelos nossos açougueiros e embalado a vácuo. Conserve refrigerado.',
};
/**
 * Used for departments without an entry in `care`.
 */
const commonCare = 'Conserve em lugar seco e fresco. Depois de aberto, siga as instruções da embalagem.';

/**
 * Put together once, when the module loads, and added only to products of the section "Queijos".
 */
const cheese = [
  '<h4>Como conservar</h4>',
  '<ul><li>Mantenha entre 1&nbsp;°C e 8&nbsp;°C</li><li>Depois de aberto, consuma em <strong>3 dias</strong></li></ul>',
  '<h4>Informação nutricional</h4>',
  table([
    ['Porção de 30 g', 'Quantidade', '% VD*'],
    ['Valor energético', '72 kcal', '4'],
    ['Proteínas', '5,2 g', '7'],
    ['Gorduras totais', '5,3 g', '10'],
    ['Sódio', '94 mg', '4'],
  ]),
  '<p><small>* Valores diários com base em uma dieta de 2.000 kcal.</small></p>',
  paragraph('<strong>Alérgicos: contém leite e derivados.</strong>'),
  paragraph(
    'Receitas com queijo? <a href="https://receitas.example/queijos">Veja as sugestões da marca</a>.',
  ),
].join('');

/** Sections whose products have no description. */
const undescribed = new Set(['Utilidades']);

/** The HTML under "additional information" on a product's page. */
export const descriptionOf = ({ department, section }: Model, name: string): string =>
  undescribed.has(section.name)
    ? ''
    : paragraph(`${name}.`) +
      paragraph(care[department.name] ?? commonCare) +
      (section.name === 'Queijos' ? cheese : '');
