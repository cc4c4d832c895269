/** Moves a strip until the slide stands in its middle. The strip alone: the page stays where the customer has left it. */
export function showSlide(strip: HTMLElement, slide: HTMLElement, behavior: ScrollBehavior) {
  const { offsetLeft, offsetWidth } = slide;
  strip.scrollTo({ left: offsetLeft - (strip.clientWidth - offsetWidth) / 2, behavior });
}
