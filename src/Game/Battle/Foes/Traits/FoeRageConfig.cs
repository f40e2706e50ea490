/*
 * Holds a raging foe's stage numbers and summon settings; summon may be null, so check it before
 * use.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRage2Skill"/>.</summary>
public sealed partial class FoeRageConfig : NSConfigObject
{
    [Read] public int startStage { get; private set; }

    [Read] public int summonStage { get; private set; }

    [Read] public FoeSummonConfig? summon { get; private set; }
}
