/*
 * Builds the theme's settings for components from the client's colours and the gateway's list of
 * component schemes. Some settings are fixed sizes and colours, and others use the primary and
 * secondary pairs directly. The header, cards, carousels and banners get only the name of a colour
 * scheme. For the header, useHeaderColors later turns that name into colours.
 */
import type { AppComponent, CompositionColor } from '~/graphql/enums';
import type { Colors, CompositionEntry } from './colors';

type Options = {
  compositionComponents?: readonly (CompositionEntry | null)[] | null;
  colors: Colors;
};

export function parseComponents({ compositionComponents, colors }: Options) {
  const { primary, secondary } = colors.client;

  // The first entry with the component's name counts, and null entries are passed over. A missing
  // list, entry or value gives PRIMARY, so the result has a scheme in each case.
  const scheme = (component: AppComponent): { colorScheme: CompositionColor } => ({
    colorScheme: compositionComponents?.find((entry) => entry?.name === component)?.value ?? 'PRIMARY',
  });

  return {
    button: {
      sizes: {
        xs: { height: 28, padding: '0 4px' },
        sm: { height: 32, padding: '0 12px' },
        md: { height: 40, padding: '0 16px' },
        lg: { height: 48, padding: '0 16px' },
      },
      variants: {
        primary,
        secondary,
        disabled: { backgroundColor: '#d3d3d3', color: '#7b7b7b' },
        cancel: {
          backgroundColor: '#fff',
          color: '#797878',
          borderColor: '#707070',
          borderWidth: 1,
          borderRadius: 8,
        },
      },
    },
    iconButton: { variants: { form: { backgroundColor: '#EDF2F7', color: '#1A202C' } } },
    tag: {
      sizes: {
        xs: { height: '20px', padding: '0 6px' },
        sm: { height: '24px', padding: '0 8px' },
        md: { height: '32px', padding: '0 10px' },
      },
      variants: {
        primary,
        secondary,
        default: { backgroundColor: '#EDF2F7', color: '#718096' },
      },
    },
    accordion: { backgroundColor: '#fff', borderColor: '#E5E5E5' },
    header: scheme('HEADER'),
    webHeader: scheme('HEADER'),
    productCards: scheme('PRODUCT_CARD'),
    departmentsCarousel: scheme('DEPARTMENTS_CAROUSEL'),
    webDepartmentsCarousel: scheme('DEPARTMENTS_CAROUSEL'),
    banners: scheme('BANNERS'),
    pagination: {
      color: '#2D3748',
      controlButton: { backgroundColor: '#fff', color: '#2D3748', borderColor: '#E2E8F0' },
      pageButton: { backgroundColor: secondary.backgroundColor, borderColor: primary.backgroundColor },
    },
    input: { backgroundColor: '#fff' },
    snackBar: {
      success: colors.success,
      warning: colors.warning,
      danger: colors.danger,
      info: colors.info,
    },
  } as const;
}

/**
 * Derived from the returned object, so a new component needs no second declaration. The `as const`
 * above keeps values such as '0 16px' as literal types.
 */
export type Components = ReturnType<typeof parseComponents>;

/** The horizontal part of a padding such as "0 16px". */
export const sidePadding = (padding: string) => Number.parseFloat(padding.split(' ')[1] ?? padding);
