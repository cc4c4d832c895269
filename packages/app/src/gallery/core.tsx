/*
 * Lays out samples of the basic kit components, such as buttons, tags, texts, icons and cards, in
 * titled sections. The page holds no state and runs no query: what it shows is written in the JSX,
 * apart from the text sizes, which are taken from the theme's fontSizes. It mounts Gallery
 * directly, without WholeApp, so a component added here can't count on the providers which that
 * wrapper supplies. Variants stand side by side, which makes a change to one kit component visible
 * in several states at once.
 */
import { Accordion } from '~/components/kit/Accordion/Accordion';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Button } from '~/components/kit/Button/Button';
import { Card } from '~/components/kit/Card/Card';
import { ContactItem } from '~/components/kit/ContactItem/ContactItem';
import { Container } from '~/components/kit/Container/Container';
import { Disclaimer } from '~/components/kit/Disclaimer/Disclaimer';
import { Header } from '~/components/kit/Header/Header';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { ImageNotFound } from '~/components/kit/ImageNotFound/ImageNotFound';
import { RoundedIcon } from '~/components/kit/RoundedIcon/RoundedIcon';
import { Separator } from '~/components/kit/Separator/Separator';
import { Tag } from '~/components/kit/Tag/Tag';
import { Text } from '~/components/kit/Text/Text';
import { Warning } from '~/components/kit/Warning/Warning';
import { fontSizes, type FontSize } from '~/theme/tokens';
import { Gallery, Row, Section } from './Gallery';

/**
 * One shared handler without effect, so the sample buttons have an onPress but change nothing on
 * the page. The loading and disabled samples keep the state given in their props, since no handler
 * here could alter it.
 */
const nothing = () => {};

/**
 * Buttons with flex 1 share their row equally, while those with width 80 keep their own width. The
 * text samples use the first nine keys of fontSizes in object order: a size added after the ninth
 * won't appear, and one inserted earlier pushes the ninth out. Object.keys is typed as plain
 * strings, hence the cast to FontSize. One whatsapp icon names the brands type and the other omits
 * it, so both ways of asking for it are drawn. The first accordion takes roundTop and the last
 * roundBottom, so the pair reads as one block.
 */
export default function Core() {
  return (
    <Gallery title="Peças">
      <Section title="Botões">
        <Row>
          <Button flex={1} size="lg" variant="primary" onPress={nothing}>
            Próximo
          </Button>
          <Button flex={1} size="lg" onPress={nothing}>
            Avançar
          </Button>
        </Row>
        <Row>
          <Button flex={1} variant="primary" onPress={nothing}>
            Confirmar
          </Button>
          <Button flex={1} onPress={nothing}>
            Adicionar
          </Button>
        </Row>
        <Row>
          <Button flex={1} size="sm" onPress={nothing}>
            Aplicar
          </Button>
          <Button flex={1} size="sm" variant="cancel" onPress={nothing}>
            Cancelar
          </Button>
        </Row>
        <Row>
          <Button flex={1} loading onPress={nothing}>
            Salvando
          </Button>
          <Button flex={1} disabled onPress={nothing}>
            Avançar
          </Button>
        </Row>
        <Row>
          <Button flex={1} outline bgColor="gray.600" color="gray.600" size="sm" onPress={nothing}>
            Ver mais
          </Button>
          <Button size="xs" width={80} onPress={nothing}>
            Editar
          </Button>
          <Button size="xs" width={80} variant="primary" onPress={nothing}>
            Usar
          </Button>
        </Row>
        <Button variant="cancel" accessibilityLabel="Adicionar à lista" onPress={nothing}>
          <Row>
            <AwesomeIcon icon="list-ul" color="gray.500" size="md" />
            <Text raw fontSize="md" fontWeight="500" color="gray.500">
              Adicionar à lista
            </Text>
          </Row>
        </Button>
      </Section>

      <Section title="Botões com ícone">
        <Row>
          <IconButton iconName="xmark" iconSize="lg" iconColor="gray.600" accessibilityLabel="Fechar" />
          <IconButton iconName="filter" label="Filtrar" />
          <IconButton variant="form" iconName="home" label="Casa" />
          <IconButton variant="form" iconName="briefcase" label="Trabalho" active />
        </Row>
      </Section>

      <Section title="Etiquetas">
        <Row>
          <Tag variant="secondary">Novo</Tag>
          <Tag size="sm" variant="primary">
            Inteiro
          </Tag>
          <Tag size="sm">500 g</Tag>
          <Tag size="xs" variant="secondary">
            20%
          </Tag>
          <Tag size="xs" bgColor="danger.color" color="white">
            VAL 26/12/26
          </Tag>
        </Row>
      </Section>

      <Section title="Textos">
        {(Object.keys(fontSizes) as FontSize[]).slice(0, 9).map((size) => (
          <Text key={size} fontSize={size} fontWeight="600">
            R$ 11,14
          </Text>
        ))}
        <Text i18nProps={{ name: 'Marina' }}>Entre ou **cadastre-se** para usar o app.</Text>
        <Text fontStyle="italic">Preço sujeito a alteração</Text>
        <Text textDecoration="line-through" color="gray.600">
          R$ 15,90
        </Text>
      </Section>

      <Section title="Ícones">
        <Row>
          <AwesomeIcon icon="shopping-cart" />
          <AwesomeIcon icon="search" size="xl" color="gray.600" />
          <AwesomeIcon icon="clock" type="regular" size="2xl" />
          <AwesomeIcon icon="whatsapp" type="brands" size={30} color="success.color" />
          <AwesomeIcon icon="whatsapp" size={30} />
          <RoundedIcon name="store" />
          <RoundedIcon name="house" />
          <ImageNotFound size={56} withLabel={false} />
        </Row>
      </Section>

      <Section title="Cartão">
        <Card gap="t3">
          <Text fontSize="lg" fontWeight="600">
            Loja Estação
          </Text>
          <Separator />
          <ContactItem icon="phone" text="(19) 3232-0000" />
          <Warning text="Faltam somente R$ 12,40 para o valor mínimo" />
        </Card>
        <Container>
          <Accordion roundTop title={<Text fontWeight="600">Preços alterados</Text>}>
            <Text>Morango bandeja 250 g</Text>
          </Accordion>
          <Accordion roundBottom title={<Text fontWeight="600">Sem estoque</Text>}>
            <Text>Abacate avocado bandeja 4 un.</Text>
          </Accordion>
        </Container>
        <Disclaimer
          mx="t0"
          negative
          title="Atenção"
          messages={['Venda pausada nesta loja', 'Volte amanhã']}
        />
        <Header title="Meus pontos" subtitle="Atualizado hoje" />
      </Section>
    </Gallery>
  );
}
