import {Colors} from '#/app/theme/colors';

/** The colours of a member's genres, the most watched first. The last stands for all others. */
export const genreColors = [Colors.navBar, '#d34f48', '#e6d57b', '#a4cc6c', '#cb66cb', Colors.greyText];
