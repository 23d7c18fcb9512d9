module.exports = require('../likeTheApp')(__dirname);
