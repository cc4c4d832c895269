/*
 * Joins the shared, component, screen and accessibility texts into one en object, whose keys start
 * each lookup path.
 */
import { accessibility } from './accessibility';
import { common, date, description, error, errors, lang, title, web, weekdays } from './common';
import { component } from './component';
import { screen } from './screen';

export const en = {
  title,
  lang,
  description,
  component,
  screen,
  date,
  errors,
  common,
  weekdays,
  web,
  error,
  accessibility,
};
