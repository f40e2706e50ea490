namespace Game.Battle;

/// <summary>How the foes that have a certain body attack.</summary>
public sealed partial class FoeGroupAttack1PropertyConfig : FoeAttackConfig
{
    [Read] public int foeCount { get; private set; }

    [Read] public List<string> attack { get; private set; } = [];
}
