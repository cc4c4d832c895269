import { RenderHtml } from '~/components/kit/RenderHtml/RenderHtml';
import { textOf } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import { textsIn } from '~/i18n/textsIn';

const texts = textsIn('component.web.forms.auth.register.step3.loyalty_terms');

/** Shows the terms of the club and of the shop. A retailer may have only one of them. */
export function TermsBox() {
  const { loyaltyTerms: terms } = useApp();
  const parts = [
    { title: 'club_title', content: terms?.loyaltyTerms?.content },
    { title: 'ecommerce_title', content: terms?.ecommerceTerms?.content },
  ].filter(({ content }) => content);
  return (
    // the keyboard can scroll the box only if it can take the focus
    <div className="terms" role="region" tabIndex={0} aria-label={textOf(texts('title'))}>
      {parts.map(({ title, content }) => (
        <section key={title}>
          <h3>{textOf(texts(`terms_box.${title}`))}</h3>
          <RenderHtml>{content!}</RenderHtml>
        </section>
      ))}
    </div>
  );
}
