/** The storefront's header is white at its foot, so the departments need no coloured background as in the app. */
export { RoundedDepartmentsList as HomeDepartments } from '~/components/product/RoundedDepartmentsList/RoundedDepartmentsList';
