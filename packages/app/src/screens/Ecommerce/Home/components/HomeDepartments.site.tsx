/** The storefront's header ends white above them. */
export { RoundedDepartmentsList as HomeDepartments } from '~/components/product/RoundedDepartmentsList/RoundedDepartmentsList';
