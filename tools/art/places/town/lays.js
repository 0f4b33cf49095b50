module.exports = { pictures: [] };
