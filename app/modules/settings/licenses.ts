const mit = (copyright: string) => `MIT License

${copyright}

Permission is hereby granted, free of charge, to any person obtaining a copy of this software and associated documentation files (the "Software"), to deal in the Software without restriction, including without limitation the rights to use, copy, modify, merge, publish, distribute, sublicense, and/or sell copies of the Software, and to permit persons to whom the Software is furnished to do so, subject to the following conditions:

The above copyright notice and this permission notice shall be included in all copies or substantial portions of the Software.

THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE SOFTWARE.`;

const apache = (copyright: string) => `${copyright}

Licensed under the Apache License, Version 2.0 (the "License"); you may not use this file except in compliance with the License. You may obtain a copy of the License at

http://www.apache.org/licenses/LICENSE-2.0

Unless required by applicable law or agreed to in writing, software distributed under the License is distributed on an "AS IS" BASIS, WITHOUT WARRANTIES OR CONDITIONS OF ANY KIND, either express or implied. See the License for the specific language governing permissions and limitations under the License.`;

/** The packages that do most of the work, each under its own terms. */
export const licenses = [
  {name: 'React Native', text: mit('Copyright (c) Meta Platforms, Inc. and affiliates.')},
  {name: 'Expo', text: mit('Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)')},
  {
    name: 'Reanimated, Gesture Handler, Screens',
    text: mit('Copyright (c) 2016 Software Mansion <swmansion.com>'),
  },
  {name: 'React Navigation', text: mit('Copyright (c) 2017 React Navigation Contributors')},
  {name: 'Redux Toolkit', text: mit('Copyright (c) 2018 Mark Erikson')},
  {name: 'Day.js', text: mit('Copyright (c) 2018-present, iamkun')},
  {name: 'OneSignal', text: mit('Copyright 2019 OneSignal')},
  {name: 'Facebook SDK for React Native', text: mit('Copyright (c) 2021 Marcos Bérgamo')},
  {
    name: 'React Native Firebase, Google Mobile Ads',
    text: apache('Copyright (c) 2016-present Invertase Limited <oss@invertase.io>'),
  },
];
