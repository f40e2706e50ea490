/*
 * Joins the test chapter types in the generic data root, with no behaviour added.
 */
using Game.Data.Chapters;

namespace Game.Battle.Stages;

public sealed class TestChapterDataRoot : SimpleChapterDataRoot<TestChapterConfig, TestChapterData, TestChapterConfigRoot>;
