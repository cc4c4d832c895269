/*
 * Draws one filter as a heading with either a price slider or a row of pills, depending on the
 * filter's type. It keeps no state: `chosen` says what is marked, and each change sends the whole
 * new list to `onChange`. For pills, `choose` works out that list from the old one and the pressed
 * option.
 */
import { View } from 'react-native';
import { Carousel } from '~/components/kit/Carousel/Carousel';
import { Container } from '~/components/kit/Container/Container';
import { RangeSlider } from '~/components/kit/RangeSlider/RangeSlider';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text, textOf } from '~/components/kit/Text/Text';
import { currency } from '~/utils/currency';
import { Pill } from '../Pill/Pill';
import { choose, FilterType, isChosen, type FilterDefinition, type FilterOption } from './filters';

interface FilterRowProps {
  /** The filter's key, which is also part of the keys of its texts. */
  title: string;
  /**
   * With `raw`, an option's value is its own label; otherwise the label is looked up by a key made
   * from the title and the value.
   */
  filter: FilterDefinition;
  /**
   * For a slider this must hold two options, the lower value first, and so must `bounds`; they are
   * read by position, and a missing one would throw.
   */
  chosen: readonly FilterOption[];
  /** The lowest and the highest value of a slider. */
  bounds: readonly FilterOption[];
  /**
   * A slider sends options that have a value but no id, such as [{ value: 5 }, { value: 20 }].
   */
  onChange: (chosen: readonly FilterOption[]) => void;
}

/**
 * The slider's ends are rounded outwards to whole numbers: bounds of 3.49 and 27.9 become 3 and
 * 28, so both extremes stay within reach.
 */
export function FilterRow({ title, filter, chosen, bounds, onChange }: FilterRowProps) {
  const heading = textOf(`component.filter.${title}.title`);
  // Decides what a screen reader is told: a single choice is a radio group, other pills are a
  // plain group.
  const isOneOfMany = filter.type === FilterType.SINGLE_CHOICE;
  return (
    <>
      <Text
        role="heading"
        aria-level={2}
        raw
        fontSize="lg"
        fontWeight="600"
        pl="t5"
        pr="t14"
        mb="t3"
        style={letsPressesThrough}
      >
        {heading}
      </Text>
      {filter.type === FilterType.SLIDER ? (
        <Container px="t5">
          <RangeSlider
            label={heading}
            min={Math.floor(Number(bounds[0].value))}
            max={Math.ceil(Number(bounds[1].value))}
            value={[Number(chosen[0].value), Number(chosen[1].value)]}
            format={currency}
            onChange={(values) => onChange(values.map((value) => ({ value })))}
          />
        </Container>
      ) : (
        <View role={isOneOfMany ? 'radiogroup' : 'group'} aria-label={heading}>
          <Carousel
            data={filter.options}
            keyExtractor={({ id, value }) => id ?? String(value)}
            renderItem={(option) => (
              <Pill
                label={filter.raw ? String(option.value) : textOf(textKeyOf(title, option))}
                isSelected={isChosen(chosen, option)}
                isOneOfMany={isOneOfMany}
                onPress={() => onChange(choose(filter.type, chosen, option))}
              />
            )}
            paddingHorizontal="t5"
            currentIndex={Math.max(
              0,
              filter.options.findIndex((option) => isChosen(chosen, option)),
            )}
          />
        </View>
      )}
      <Separator my="t5" />
    </>
  );
}

/** The sheet's close button lies behind the first heading and must stay pressable. */
const letsPressesThrough = { pointerEvents: 'none' } as const;

/**
 * The value is put in lower case for the key: title "sort" with value "PRICE" gives
 * `component.filter.sort.options.price`. A new option needs a text under its key.
 */
const textKeyOf = (title: string, { value }: FilterOption) =>
  `component.filter.${title}.options.${String(value).toLowerCase()}`;
