/** In the storefront the header's colour ends above the departments. */
export { RoundedDepartmentsList as HomeDepartments } from '~/components/product/RoundedDepartmentsList/RoundedDepartmentsList';
