/*
 * Closes the generic chapter config root over TestChapterConfig, with no behaviour added.
 */
using Game.Data.Chapters;

namespace Game.Battle.Stages;

public sealed class TestChapterConfigRoot : SimpleChapterConfigRoot<TestChapterConfig>;
