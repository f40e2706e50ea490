/*
 * Reads a flag for announced chapters, false unless the config sets it.
 */
namespace Game.Meta;

partial class SimpleChapterConfig
{
    [Read] public bool comingSoon { get; private set; }
}
