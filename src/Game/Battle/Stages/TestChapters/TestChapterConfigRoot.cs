/*
 * Closes the generic config root over this namespace's TestChapterConfig, with no behaviour added.
 */
namespace Game.Battle;

public sealed class TestChapterConfigRoot : SimpleChapterConfigRoot<TestChapterConfig>;
