export const goldShades = ['#f3dfa5', '#f1db9b', '#e0ac54'];
