/*
 * Holds the text keys that FoeFakeSkill shows in turn, and the hits needed for each.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeFakeSkill"/>.</summary>
public sealed partial class FoeFakeConfig : NSConfigObject
{
    [Read] public List<string> desc { get; private set; } = [];

    [Read] public int hitCount { get; private set; }
}
